/*
 * Defines the drops for the morning gifts and the texts around them. Gift creates and adds a drop
 * for one day and returns it, and Write then fills it with gems, items, a troop, an artifact or a
 * hero. The first week is written out day by day, while the later weeks share one set made in a
 * loop.
 */
namespace Tessaroon.Rows;

/// <summary>The gifts of the first seven mornings, and those of every week after them.</summary>
internal sealed class SignInRows : RowSet
{
    /// <summary>What the hero of the seventh day brings along. The constants hand it to the pop-up.</summary>
    public static readonly (int Item, int Count)[] Luggage =
        [(ItemIds.Coffee, 3), (ItemIds.ExpressTicket, 5), (ItemIds.Rune(ElementIds.Light), 10), (ItemIds.BigSip, 3)];

    protected override void Write()
    {
        Gift(1).Gem = 20;
        Gift(2).With(RewardTypes.Item, ItemIds.ExpressTicket, 5);
        Gift(3).With(RewardTypes.Item, ItemIds.Coffee, 3);
        Gift(4).With(RewardTypes.Troop, TroopIds.Of(ElementIds.Water, 1));
        Gift(5).With(RewardTypes.Artifact, ArtifactIds.LuckyCat);
        var runes = Gift(6);
        // Two runes of every element, so a new element in ElementIds.All enlarges this gift by
        // itself.
        foreach (var element in ElementIds.All) runes.With(RewardTypes.Item, ItemIds.Rune(element), 2);

        var knight = Gift(7).With(RewardTypes.Hero, HeroIds.Aldo);
        // Luggage is public and read elsewhere too, so a change to it alters more than this drop.
        foreach (var (item, count) in Luggage)
        {
            knight.With(RewardTypes.Item, item, count);
        }

        // The last day pays 50 gems, the others 10. The loop follows SignInDays, but the first
        // week above does not: its days are typed in.
        for (var day = 1; day <= MissionIds.SignInDays; day++) Gift(day, isFirstWeek: false).Gem = day == MissionIds.SignInDays ? 50 : 10;

        WriteTexts();
    }

    /// <summary>
    /// Both sets count their days from 1, so only isFirstWeek keeps the drop numbers of the same
    /// day apart.
    /// </summary>
    private ConfNewDropTemplate Gift(int day, bool isFirstWeek = true)
    {
        var drop = new ConfNewDropTemplate { sn = MissionIds.SignInDrop(day, isFirstWeek) };
        Add(drop);
        return drop;
    }

    private void WriteTexts()
    {
        Text("signin_title", "Good morning", "Guten Morgen");
        Text("signIn7_3", "One gift waits each day. If you miss a day, you get it on your next visit.",
            "Jeden Tag wartet ein Geschenk. Lässt du einen Tag aus, bekommst du es beim nächsten Besuch.");
        Text("signin_day", "Day {0}", "Tag {0}");
        Text("signin_today", "Today", "Heute");
        Text("signin_tomorrow", "Tomorrow", "Morgen");
        Text("signin_soon", "Soon", "Bald");
        Text("signin_collect", "Collect", "Abholen");
        Text("signin_next_in", "Next gift in {0}", "Nächstes in {0}");
        Text("signin_mornings", "{0} more mornings.", "Noch {0}-mal schlafen.");
        Text("signin_polishing", "He is polishing.", "Er poliert schon.");
        Text("signin_yours", "Collected.", "Abgeholt.");
        Text("signin_pop_title", "A knight is coming", "Ein Ritter kommt");
        // The seven days are fixed in the wording, while {0} leaves room for the one who joins.
        Text("signin_pop_line", "Look in on seven days, and {0} joins you. With luggage.",
            "Schau an sieben Tagen vorbei, und {0} zieht ein. Mit Gepäck.");
        Text("signin_pop_go", "To the first gift", "Zum ersten Geschenk");
        Text(MissionRefusals.SignedIn, "Today's gift is collected. The next one comes tomorrow.",
            "Das heutige Geschenk ist abgeholt. Das nächste kommt morgen.");
    }
}
