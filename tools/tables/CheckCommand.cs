using Tessaroon.Art;
using Tessaroon.Rows;

namespace Tessaroon.Tools;

/// <summary>Holds all rows against each other, the texts and the pictures.</summary>
public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Usage => """
        check
            prints table, row and column of every id that leads nowhere and of every missing text and picture
        """;

    public int Run(string[] arguments)
    {
        if (arguments.Length > 0) return 2;

        var problems = new RowCheck(GameRows.Shipped, (set, name) => Catalogue.Find(set, name) is not null).Run();
        problems.ForEach(Console.WriteLine);
        Console.WriteLine($"{GameRows.Shipped.All.Count} rows checked, {problems.Count} problems.");
        return problems.Count == 0 ? 0 : 1;
    }
}
