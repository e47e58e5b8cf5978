import './src/platform/khuulbar';
import App from 'app-root';
import { registerRootComponent } from 'expo';

registerRootComponent(App);
