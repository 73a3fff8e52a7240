using Tessaroon.Art;
using Tessaroon.Rows;

namespace Tessaroon.Tools;

/// <summary>Holds all rows against each other, the texts and the pictures, and the places of classes against their use.</summary>
public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Usage => """
        check
            prints table, row and column of every id that leads nowhere and of every missing text and picture, and every class
            that lies in client/contract although the game uses it, or outside although only patches can
        """;

    public int Run(string[] arguments)
    {
        if (arguments.Length > 0) return 2;

        var problems = new RowCheck(GameRows.Shipped, (set, name) => Catalogue.Find(set, name) is not null).Run();
        problems.ForEach(Console.WriteLine);
        Console.WriteLine($"{GameRows.Shipped.All.Count} rows checked, {problems.Count} problems.");

        var misplaced = ContractCheck.Run();
        misplaced.ForEach(Console.WriteLine);
        Console.WriteLine($"The places of the client's classes checked, {misplaced.Count} problems.");
        return problems.Count + misplaced.Count == 0 ? 0 : 1;
    }
}
