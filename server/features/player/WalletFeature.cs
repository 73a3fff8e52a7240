/*
 * Equips a new player, describes the resources and energies to the client, and gives the console a
 * way to change them. Amounts are changed through Resources, which checks them and updates the
 * client. When a refill timer falls due, the energy it names catches up to the due time.
 */
namespace Tessaroon.Server;

/// <summary>What a player starts with, and the energies that come back.</summary>
internal sealed class WalletFeature : IFeature
{
    public void Register(Registry on)
    {
        on.NewPlayer(Equip);
        on.Human(Describe);
        on.Timer<Energy.Refill>((player, refill, due) => Energy.Of(refill.ResourceId)!.CatchUp(player, due));
        on.Command("give", "WHAT AMOUNT", $"gives, or with a minus takes: {string.Join(", ", Resources.Names)}", Give);
    }

    private static void Equip(Player player)
    {
        player.Give(ResourceIds.Bread, 600);
        player.Give(ResourceIds.Iron, 600);
        player.Give(ResourceIds.People, 20);
        // Endow sets the gems without a ResourceGained deed, unlike the gifts around it. The
        // energies below start at their Most.
        player.Endow(ResourceIds.Gems, 100);
        player.Give(ResourceIds.Energy, Energy.Of(ResourceIds.Energy)!.Most(player));
        player.Give(ResourceIds.RaidFlags, Energy.Of(ResourceIds.RaidFlags)!.Most(player));
        player.Give(ResourceIds.TitanHorns, Energy.Of(ResourceIds.TitanHorns)!.Most(player));
    }

    private static void Describe(Player player, DHuman human)
    {
        Resources.Describe(player, human);
        human.qorb = "0";
        foreach (var energy in Energy.All) energy.Describe(player, human);
    }

    private static void Give(Player player, Arguments words)
    {
        var id = Resources.IdOf(words.Word()) ?? throw new FormatException($"WHAT is one of {string.Join(", ", Resources.Names)}.");
        var amount = words.Number<long>();
        // An amount of -50 pays 50, and is refused if the player holds less.
        if (amount < 0) player.Pay(id, -amount);
        else player.Give(id, amount);
    }
}
