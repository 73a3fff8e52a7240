namespace Tessaroon.Rules;

/// <summary>The names of the players who come with every world, without the star that they wear there. Nobody else may have one.</summary>
public static class NeighbourNames
{
    /// <summary>In each circle the weakest comes first, and the leader last.</summary>
    public static readonly string[]
        EarlyBirds = ["Crumb", "Second Sock", "Eggcup", "Marmalade", "Butterknife", "Old Spoon", "Thimble", "Toastmaster"],
        SnoozeUnion = ["Doze", "Lullabert", "Bedsock", "Sir Pillow", "Five More", "Lady Duvet", "Snoozanne", "Yawnathan"],
        KettlesOn = ["Sugar Lump", "Saucer", "Tea Cosy", "Biscuit", "Whistle", "Ladle", "Mrs Porridge", "Steamy"],
        SlipperGuard = ["Tiptoe", "Pompom", "Doormat", "Bootlace", "Woolly", "Quilty", "Big Toe", "Felix Felt"],
        Loners = ["Button", "Jam Jar", "Clothes Peg", "Postbox", "Dustpan", "Candle End", "Night Owl", "Professor Nap"];

    private static readonly HashSet<string> All =
        new([.. EarlyBirds, .. SnoozeUnion, .. KettlesOn, .. SlipperGuard, .. Loners], StringComparer.OrdinalIgnoreCase);

    public static bool Contains(string name) => All.Contains(name);
}
