namespace Tessaroon.Server;

/// <summary>The rules of a team. They are asked when it is saved and again before it fights, since an ascent makes a hero dearer.</summary>
internal static class TeamCheck
{
    private static GameRows Rows => GameRows.Shipped;

    public static void RefuseIfUnsound(Player player, Team team)
    {
        var places = team.Places;
        Refusal.Unless(places.TrueForAll(place => place.Position is >= 1 and <= TeamRules.Positions));
        Refusal.Unless(AllDiffer(places.Select(place => place.Position)));
        Refusal.Unless(AllDiffer(places.Select(place => place.Hero)), HeroRefusals.Twice);
        Refusal.Unless(places.Sum(place => player.Hero(place.Hero).TeamCost) <= CostLimit(player), TeamRefusals.TooCostly);
        CheckGear(player, places);

        Refusal.Unless(team.Items.Count <= TeamRules.ItemPlaces && AllDiffer(team.Items));
        Refusal.Unless(team.Items.TrueForAll(sn => TeamRules.IsBattleItem(Rows.Get<ConfItem>(sn))));
        var longest = Rows.ValueOf(GameConstants.ADD_TEAM_NAME_CHARACTER);
        Refusal.Unless(team.Name.Length <= longest && !team.Name.Any(char.IsControl), TeamRefusals.BadName);
    }

    public static int CostLimit(Player player) => TeamRules.CostLimit(Rows, player.Get<Profile>().Level);

    /// <summary>Whether the hero may have the troop that stands there. The default one, and one that is not owned, always suit.</summary>
    public static bool SuitsTroop(Player player, TeamPlace place) => player.Get<Troops>().Find(place.Troop) is not { } troop
        || TeamRules.CanCarry(player.Hero(place.Hero).Row, Rows.Get<ConfTroops>(troop.Sn));

    private static void CheckGear(Player player, List<TeamPlace> places)
    {
        var troops = places.FindAll(place => place.Troop != 0).ConvertAll(place => player.Get<Troops>().Own(place.Troop));
        var bearers = places.FindAll(place => place.Artifact != 0);
        Refusal.Unless(AllDiffer(troops) && AllDiffer(bearers.Select(place => place.Artifact)), TeamRefusals.GearTwice);
        Refusal.Unless(places.TrueForAll(place => SuitsTroop(player, place)), TeamRefusals.TroopUnfit);
        foreach (var place in bearers)
        {
            var kind = Rows.Get<ConfArtifacts>(player.Get<Artifacts>().Own(place.Artifact).Sn);
            Refusal.Unless(TeamRules.CanCarry(player.Hero(place.Hero).Row, kind), TeamRefusals.ArtifactUnfit);
        }
    }

    private static bool AllDiffer<T>(IEnumerable<T> values) => values.All(new HashSet<T>().Add);
}
