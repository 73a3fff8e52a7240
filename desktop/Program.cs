using Tessaroon.Desktop;

return Launcher.Run(args);
