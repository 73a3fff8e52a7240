/*
 * Lists the sleepwalkers with their words and derives picture name and text keys from the English
 * name. SleepwalkerRows writes texts for both lists, but guest rows only for Ordinary. The single
 * fields have to stand above the lists, because static members are filled from top to bottom and a
 * list placed earlier would hold nulls.
 */
using static Tessaroon.Rows.ElementIds;

namespace Tessaroon.Rows;

/// <summary>One of the zombies, whom the texts call sleepwalkers.</summary>
internal sealed record Sleepwalker(int Element, Words Name, Words Description)
{
    /// <summary>
    /// The place in Ordinary decides a sleepwalker's guest number and stars, so a new one belongs
    /// at the end of that list.
    /// </summary>
    public static readonly Sleepwalker Snuffle = new(Water, ("Snuffle", "Schnief"), ("Only wants to go home.", "Will nur nach Hause."));
    public static readonly Sleepwalker Dimmer = new(Dark, ("Dimmer", "Dimmer"), ("Borrows lamps. All of them.", "Leiht sich Lampen. Alle."));
    public static readonly Sleepwalker Purr = new(Light, ("Purr", "Schnurr"), ("The cat decides where to.", "Wohin, bestimmt die Katze."));
    public static readonly Sleepwalker Curla = new(Fire, ("Curla", "Locka"), ("Up early, awake later.", "Früh auf, später wach."));
    public static readonly Sleepwalker Nipper = new(Dark, ("Nipper", "Knirps"), ("Not tired at all.", "Überhaupt nicht müde."));
    public static readonly Sleepwalker Patches = new(Nature, ("Patches", "Flicken"), ("Dressed in the dark.", "Im Dunkeln angezogen."));

    public static readonly Sleepwalker BigSnore =
        new(Dark, ("The Big Snore", "Der große Schnarcher"), ("You hear him a chapter early.", "Man hört ihn ein Kapitel vorher."));

    public static readonly Sleepwalker AuntCrumble =
        new(Fire, ("Aunt Crumble", "Tante Streusel"), ("You look hungry. Have a roll.", "Du siehst hungrig aus. Nimm ein Brötchen."));

    public static readonly Sleepwalker KingYawn =
        new(Dark, ("King Yawn", "König Gähn"), ("Waits for somebody to say good night.", "Wartet, dass jemand gute Nacht sagt."));

    /// <summary>In the order of their ids.</summary>
    public static IReadOnlyList<Sleepwalker> Ordinary { get; } = [Snuffle, Dimmer, Purr, Curla, Nipper, Patches];

    /// <summary>
    /// Kept apart from Ordinary, as bosses get a name and a description but no guest row.
    /// </summary>
    public static IReadOnlyList<Sleepwalker> Bosses { get; } = [BigSnore, AuntCrumble, KingYawn];

    /// <summary>
    /// "The Big Snore" becomes "TheBigSnore". A new English name therefore also asks for a renamed
    /// picture and changes both text keys.
    /// </summary>
    public string Art => Name.English.Replace(" ", "");

    /// <summary>
    /// Lowering without regard to the machine's language keeps the key the same everywhere, here
    /// for example sleepwalker_thebigsnore_name.
    /// </summary>
    public string NameKey => $"sleepwalker_{Art.ToLowerInvariant()}_name";

    public string DescriptionKey => $"sleepwalker_{Art.ToLowerInvariant()}_des";
}
