namespace Tessaroon.Client;

/// <summary>What a result's token stands for. It is told by a word in the name of its icon.</summary>
/// <param name="Stock">How much the player has, and how much there is room for; null for a token without a bar.</param>
public sealed record TokenKind(string Word, int Resource, Func<PlayerModel, (long Have, long Most)>? Stock = null)
{
    public static readonly TokenKind
        Exp = new("exp", ResourceIds.Experience, player => (player.Exp, player.MaxExp)),
        Food = new("food", ResourceIds.Bread, player => (player.Food, player.Max_Food)),
        Mineral = new("iron", ResourceIds.Iron, player => (player.Mineral, player.Max_Mineral)),
        Recruit = new("human", ResourceIds.People, player => (player.PeopleNum, player.Max_PeopleNum)),
        Ore = new("ore", ResourceIds.Ore),
        Serum = new("serum", ResourceIds.Zest);

    public string Name => ResourceHelp.Of(Resource, HelpPlace.FightResult)?.Title ?? "";

    /// <summary>The first of these kinds whose word the name holds.</summary>
    public static TokenKind? Of(string? iconName, params TokenKind[] kinds) =>
        Array.Find(kinds, kind => iconName?.Contains(kind.Word, StringComparison.OrdinalIgnoreCase) == true);
}
