using Tessaroon.Config;
using Tessaroon.Tools;

var commands = Implementations.Of<ICommand>().OrderBy(command => command.Name, StringComparer.Ordinal).ToList();
if (commands.Find(command => command.Name == args.FirstOrDefault()) is { } chosen)
{
    var code = chosen.Run(args[1..]);
    if (code == 2) Console.Error.WriteLine(chosen.Usage);
    return code;
}

var asked = args is [] or ["--help" or "-h" or "help"];
var output = asked ? Console.Out : Console.Error;
if (!asked) output.WriteLine($"There is no command \"{args[0]}\".");

output.WriteLine("Usage: dotnet run --project tools -- COMMAND");
foreach (var command in commands)
{
    output.WriteLine();
    output.WriteLine("  " + command.Usage.ReplaceLineEndings(Environment.NewLine + "  "));
}

return asked ? 0 : 2;
