using Tessaroon.Server;

return await Standalone.Run(args);
