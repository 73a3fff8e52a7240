namespace Tessaroon.Server;

/// <summary>One line-up as the server keeps it.</summary>
public sealed class Team
{
    public int Id { get; set; }

    public string Name { get; set; } = "";

    public List<TeamPlace> Places { get; set; } = [];

    /// <summary>The kinds of battle items that go along. How many there are is decided when a fight begins.</summary>
    public List<int> Items { get; set; } = [];

    public static Team Of(DTeam record) => new()
    {
        Id = record.teamType,
        Name = record.teamName?.Trim() ?? "",
        Places = [.. record.items.Select(item => TeamPlace.Of(item.positionId, item.heroId, item.troopId, item.equipmentId))],
        Items = [.. record.itemSns],
    };

    /// <summary>The team of a war attack, which comes with its request and is never saved.</summary>
    public static Team Of(IEnumerable<DWarBattleHero> heroes) =>
        new() { Places = [.. heroes.Select(hero => TeamPlace.Of(hero.position, hero.id, hero.troopId, hero.equipmentId))] };

    public DTeam Describe() => new()
    {
        teamType = Id,
        teamName = Name,
        itemSns = [.. Items],
        items = Places.ConvertAll(place =>
            new DTeamItem { positionId = place.Position, heroId = place.Hero, troopId = place.Troop, equipmentId = place.Artifact }),
    };
}
