/*
 * Routes two client requests and one deed to the Appoint extension, which makes the checks,
 * settles production and reports the building. Appoint and Relieve answer with success only after
 * that call returns, so a Refusal leaves the answer to the refused factories. StaffFirstCamp takes
 * the same path without a request.
 */
namespace Tessaroon.Server;

/// <summary>The requests that put a hero in charge and relieve him, and Maud's post at the first camp.</summary>
internal sealed class AppointmentFeature : IFeature
{
    public void Register(Registry on)
    {
        on.HeroDuty(HeroDuties.InCharge, player => player.Get<City>().Standing.Select(building => building.HeroId));
        on.Request<CSAppointHero>(Appoint, refused: _ => new SCAppointHero { result = false });
        on.Request<CSRelieveHero>(Relieve, refused: _ => new SCRelieveHero { result = false });
        on.Deed<BuildingFinished>(Finished);
        on.Grow(LoginStage.City, StaffFirstCamp);
    }

    private static void Appoint(Player player, CSAppointHero request)
    {
        player.Appoint(player.Get<City>().Find(request.buildingId), player.Hero(request.heroId));
        player.Push(new SCAppointHero { result = true });
    }

    private static void Relieve(Player player, CSRelieveHero request)
    {
        // A null hero skips the check for other duties, but a building that still holds its hero
        // refuses this too.
        player.Appoint(player.Get<City>().Find(request.buildingId), hero: null);
        player.Push(new SCRelieveHero { result = true });
    }

    private static void Finished(Player player, BuildingFinished finished)
    {
        if (finished is (BuildingIds.TrainingCamp, 1)) StaffFirstCamp(player);
    }

    /// <summary>No class starts without a teacher, and a new player does not know that yet.</summary>
    private static void StaffFirstCamp(Player player)
    {
        var camps = player.Get<City>().Standing.Where(each => each.Row is { buildingClass: BuildingIds.TrainingCamp, level: > 0 }).ToList();
        var maud = player.Heroes()
            .FirstOrDefault(hero => hero.RowSn == HeroIds.Maud && !player.DutiesOf(hero.Id).HasFlag(HeroDuties.InCharge));
        // One led camp is enough to stop this, so with two camps, one of them led, Maud is not
        // placed. A Maud in a team still qualifies, since only InCharge rules her out.
        if (maud is not null && camps.Count > 0 && camps.TrueForAll(camp => camp.Leader is null)) player.Appoint(camps[0], maud);
    }
}
