namespace Tessaroon.Server;

/// <summary>Putting a hero in charge of a farm, a mine or a camp. He may fight in a team all the same.</summary>
internal static class Appointments
{
    /// <summary>Null relieves the one who is there. What was made until now stays as it was made.</summary>
    /// <exception cref="Refusal">The building has no such post, holds on to its hero, or the new one leads another.</exception>
    public static void Appoint(this Player player, Building building, OwnedHero? hero)
    {
        Refusal.Unless(Abilities.HasPost(building.Row));
        Refusal.Unless(player.Now >= building.HoldsHeroUntil, HeroRefusals.ClassRuns);
        if (hero is not null && hero.Id != building.HeroId) player.RefuseIfBusy(hero.Id, HeroDuties.InCharge);

        building.Produce(player.Now);
        building.Leader = hero is null ? null : new(hero.Id, hero.RowSn);
        player.Report(building);
        HarvestFeature.KeepReporting(player);
    }
}
