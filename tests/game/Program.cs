using Tessaroon.Desktop;

// A window needs the main thread of a process, so the tests start their own assembly as the game, with their scenes in it.
return Launcher.Run(args, typeof(Program).Assembly);
