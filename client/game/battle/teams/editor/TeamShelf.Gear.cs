namespace Tessaroon.Client;

// Troops, artifacts and battle items. One that stands elsewhere in the team changes places with the marked one.
internal sealed partial class TeamShelf
{
    private static int PositionOf(Dictionary<int, int> ids, int id) => ids.FirstOrDefault(place => place.Value == id).Key;

    private HeroData ShowBearer(string titleKey, bool hasOne)
    {
        var hero = Team.GetHeroData(mark.Position)!;
        gearTitle.Value = GameText.Of(titleKey, hero.Name);
        takeOff.SceneObject.Active = hasOne;
        return hero;
    }

    private int ShowTroops(bool fromTop)
    {
        var row = ShowBearer("team_troop_for", Team.GetTroopData(mark.Position) is { IsDefault: false }).ConfContract;
        List<TroopData> troops = [.. TroopModel.Instance.GetSameRelationTroops(row.relation)
            .OrderByDescending(troop => TeamRules.CanCarry(row, troop.ConfTroops)).ThenByDescending(troop => troop.TeamPower)];
        troopGrid.Show<TroopData, TroopsItem_New>(troops, TroopsItem_New.Template, Fill, fromTop);
        return troops.Count;

        void Fill(TroopsItem_New cell, TroopData troop) =>
            cell.InitUI(troop, OpenTroopItemType.FromEditTeam, showTeams: true, row.star, callback: Place);
    }

    private int ShowArtifacts(bool fromTop)
    {
        var row = ShowBearer("team_artifact_for", Team.GetArtifactData(mark.Position) is not null).ConfContract;
        List<ArtifactData> artifacts = [.. ArtifactModel.Instance.GetSameRelationArtifact(row.relation)
            .OrderByDescending(artifact => TeamRules.CanCarry(row, artifact.ConfArtifacts)).ThenByDescending(artifact => artifact.Power)];
        artifactGrid.Show<ArtifactData, ArtifactItem2Script>(artifacts, ArtifactItem2Script.Template, Fill, fromTop);
        return artifacts.Count;

        void Fill(ArtifactItem2Script cell, ArtifactData artifact) =>
            cell.SetData(artifact, ArtifactState.AS_EditArtifact, isEvolve: false, isShowTeam: true, row.star, Place);
    }

    private int ShowItems(bool fromTop)
    {
        // All of a kind go into one place.
        var items = EditTeamNewModel.BattleItems().FindAll(item => !Team.itemList.Contains(item.ID));
        carried.InitUI(EditTeamNewModel.BagItem(Team.itemList.ElementAtOrDefault(mark.Position - 1)), mark.Position, _ => PlaceItem(0));
        itemGrid.Show<ItemData, ItemForEditTeamListItem_New>(items, GameUINames.ItemForEditTeamListItem_New, Fill, fromTop);
        return items.Count;

        void Fill(ItemForEditTeamListItem_New cell, ItemData item) =>
            cell.InitUI(item, isInTeam: false, chosen => PlaceItem(chosen.ID));
    }

    private void Place(TroopData troop)
    {
        if (PositionOf(Team.troopDict, troop.ID) is > 0 and var other) Teams.SwitchTroopInfo(TeamId, other, mark.Position);
        else Teams.SetTeamTroopInfo(TeamId, mark.Position, troop.ID);
        placed();
    }

    private void Place(ArtifactData artifact)
    {
        if (PositionOf(Team.artifactDict, artifact.Id) is > 0 and var other) Teams.SwitchArtifactInfo(TeamId, other, mark.Position);
        else Teams.SetTeamArtifactInfo(TeamId, mark.Position, artifact.Id);
        placed();
    }

    /// <param name="id">0 empties the place.</param>
    private void PlaceItem(int id)
    {
        var places = Enumerable.Range(1, TeamRules.ItemPlaces)
            .ToDictionary(place => place, place => Team.itemList.ElementAtOrDefault(place - 1));
        if (id > 0 && PositionOf(places, id) is > 0 and var other) places[other] = places[mark.Position];
        places[mark.Position] = id;
        Teams.SetTeamItemInfo(TeamId, places);
        placed();
    }

    private void TakeOff()
    {
        if (mark.Part == TeamMark.Kind.Troop) Teams.SetTeamTroopInfo(TeamId, mark.Position, 0);
        else Teams.SetTeamArtifactInfo(TeamId, mark.Position, 0);
        placed();
    }
}
