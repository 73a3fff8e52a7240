using Tessaroon.Art;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Server;

namespace Tessaroon.Tools;

/// <summary>Holds all rows against each other, the texts and the pictures, and the text keys in the code against the rows.</summary>
public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Usage => """
        check
            prints table, row and column of every id that leads nowhere and of every missing text and picture,
            and the method of every text key in the code that no row has
        """;

    public int Run(string[] arguments)
    {
        if (arguments.Length > 0) return 2;

        var problems = new RowCheck(GameRows.Shipped, (set, name) => Catalogue.Find(set, name) is not null).Run();
        problems.ForEach(Console.WriteLine);
        var keys = CodeTexts.In(typeof(LanguageManager).Assembly, typeof(Refusal).Assembly);
        var missing = keys.FindAll(each => GameRows.Shipped.Get<ConfKey>(each.Key) is null);
        missing.ForEach(each => Console.WriteLine($"{each.Method}: no text \"{each.Key}\""));

        var faults = problems.Count + missing.Count;
        Console.WriteLine($"{GameRows.Shipped.All.Count} rows and {keys.Count} text keys in the code checked, {faults} problems.");
        return faults == 0 ? 0 : 1;
    }
}
