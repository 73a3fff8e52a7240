using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Rules;
using Tessaroon.Server;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Benchmarks;

/// <summary>The troops and artifacts of the team grow by using up those that nobody carries.</summary>
internal static class ArmyWishes
{
    private const int ShareOfBread = 4;

    private static GameRows Rows => GameRows.Shipped;

    public static IEnumerable<Wish> Of(Player player) => Troops(player).Concat(Artifacts(player));

    private static IEnumerable<Wish> Troops(Player player)
    {
        var lab = Rows.Get<ConfToopsFormula>(player.Get<City>().LevelOf(BuildingIds.AlchemyLab) ?? 0);
        if (lab is null) return [];

        var carried = player.Team(1).Places.Select(place => place.Troop).ToHashSet();
        var spare = player.Get<Troops>().All.Where(each => !carried.Contains(each.Id))
            .ToLookup(each => Rows.Get<ConfTroops>(each.Sn)!.relation);
        return from target in player.Get<Troops>().All
               where carried.Contains(target.Id)
               let kind = Rows.Get<ConfTroops>(target.Sn)!
               where target.Level < ArmyGrowth.TroopCap(kind, lab)
               let price = Rows.Get<ConfTroopsUpLevel>(ArmyGrowth.Key(kind.star, target.Level))!.cardFood
               let used = Affordable(player, price, spare[kind.relation].Where(each => Rows.Get<ConfTroops>(each.Sn)!.star <= kind.star))
               where used.Count > 0
               select new Wish(new CSTroopUpgrade { targetId = target.Id, useIds = used }, 10);
    }

    private static IEnumerable<Wish> Artifacts(Player player)
    {
        if (player.Get<City>().Hall.sn < Rows.ValueOf(GameConstants.ARTIFACT_NEED_CASTLE_LEVEL)) return [];

        var carried = player.Team(1).Places.Select(place => place.Artifact).ToHashSet();
        var spare = player.Get<Artifacts>().All.Where(each => !carried.Contains(each.Id) && Rows.Get<ConfArtifacts>(each.Sn)!.star <= 2);
        return from target in player.Get<Artifacts>().All
               where carried.Contains(target.Id)
               let kind = Rows.Get<ConfArtifacts>(target.Sn)!
               where target.Level < kind.maxLevel
               let price = Rows.Get<ConfArtifactsUpLevel>(ArmyGrowth.Key(kind.star, target.Level))!.cardIron
               let used = Affordable(player, price, spare)
               where used.Count > 0
               select new Wish(new CSEquipmentLevelUp { targetId = target.Id, useIds = used }, 10);
    }

    private static List<int> Affordable(Player player, int price, IEnumerable<Gear> materials)
    {
        var most = Math.Min(ArmyGrowth.MostMaterials, player.Amount(Bread) / ShareOfBread / Math.Max(1, price));
        return [.. materials.Take((int)most).Select(each => each.Id)];
    }
}
