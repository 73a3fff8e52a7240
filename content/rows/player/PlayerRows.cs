/*
 * Writes the table of player levels and the price lists for gems, from formulas and one small
 * array.
 */
namespace Tessaroon.Rows;

/// <summary>The player's levels, and what gems buy besides time: room, teams and missing resources.</summary>
internal sealed class PlayerRows : RowSet
{
    private const int TopLevel = 60;

    private static readonly (int Gems, int Amount)[] ResourcePrices = [(1, 100), (8, 1000), (60, 10_000), (400, 100_000)];

    protected override void Write()
    {
        // Levels run from 1 to 60 without a gap. Level 1 has 41 energy and a Maxherocap of 62,
        // level 60 has 100 and 180.
        for (var level = 1; level <= TopLevel; level++)
        {
            Add(new ConfHuman
            {
                sn = level,
                exp = 25 * level,
                pveEnergy = 40 + level,
                sendPveEnergy = 40 + level,
                teamCost = 14 + level,
                sendGem = 10,
                Maxherocap = 60 + (2 * level),
            });
        }

        // The price climbs with each purchase: the first costs 20 gems and the tenth 200, which
        // makes 50 places for 1100 gems in all.
        for (var purchase = 1; purchase <= 10; purchase++)
        {
            Add(new ConfHeroBag { sn = purchase, heroExpanding = 5, expandingTotal = 5 * purchase, costGem = 20 * purchase });
        }

        for (var purchase = 1; purchase <= 5; purchase++) Add(new ConfAddTeam { sn = purchase, addPrice = 50 * purchase });

        // Bread and iron share one list, so a new price changes both.
        foreach (var (index, (gems, amount)) in ResourcePrices.Index())
        {
            Add(new ConfFoodPrice { sn = index + 1, diamond = gems, resource = amount });
            Add(new ConfIronPrice { sn = index + 1, diamond = gems, resource = amount });
        }
    }
}
