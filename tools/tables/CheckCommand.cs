/*
 * Gathers the complaints of three checks as lines of text in one list, prints them with a summary,
 * and tells by the exit code whether there were any: 0 for none, 1 for some, 2 for unwanted
 * arguments.
 */
using msg;
using Tessaroon.Art;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Server;

namespace Tessaroon.Tools;

/// <summary>Holds the rows against each other and the pictures, and the code against the rows and the folder for patches.</summary>
public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Usage => """
        check
            prints table, row and column of every id that leads nowhere and of every missing text and picture,
            the method of every text key in the code that no row has,
            and every class that lies in client/contract although the game uses it, or outside although only patches can,
            and every member that the game calls although it is marked [Uncalled], or does not call although it is not
        """;

    public int Run(string[] arguments)
    {
        if (arguments.Length > 0) return 2;

        // One type stands for each assembly to be searched. A key comes once for each literal that
        // holds it, so a missing key used in two methods gives two problems and counts twice in
        // the summary.
        var keys = CodeTexts.In(typeof(LanguageManager).Assembly, typeof(Refusal).Assembly, typeof(SCInformMsg).Assembly);
        List<string> problems =
        [
            .. new RowCheck(GameRows.Shipped, (set, name) => Catalogue.Find(set, name) is not null).Run().Select(each => $"{each}"),
            .. keys.Where(each => GameRows.Shipped.Get<ConfKey>(each.Key) is null).Select(each => $"{each.Where}: no text \"{each.Key}\""),
            .. ContractCheck.Run(),
        ];
        // Problems do not stop the run, so one call shows the results of all three checks.
        problems.ForEach(Console.WriteLine);
        Console.WriteLine(
            $"{GameRows.Shipped.All.Count} rows, {keys.Count} text keys and the places of classes checked, {problems.Count} problems.");
        return problems.Count == 0 ? 0 : 1;
    }
}
