/*
 * Builds what the store sells for money. Each offer goes through Pack, which writes a package row
 * and a price row under the same number. The gem packs take their number from their place in
 * GemPacks and the passes from ShopIds, and the two must not overlap. WriteVip also gives each VIP
 * pass a row with its days and gifts, and writes the daily drop.
 */
using System.Globalization;

namespace Tessaroon.Rows;

/// <summary>What the store sells for money: gems, the two VIP passes and the season pass.</summary>
internal sealed class PackRows : RowSet
{
    private const int Gems = 1, Vip = 2, Pass = 9, ForMoney = 1;
    private const int DailyGems = 50, DailyTickets = 5;

    private static readonly (string Price, int Gems)[] GemPacks =
        [("0.99", 80), ("1.99", 170), ("4.99", 450), ("9.99", 950), ("19.99", 2000), ("49.99", 5400), ("99.99", 11500)];

    protected override void Write()
    {
        var name = Text("shop_pack_gems_name", "{0} gems", "{0} Edelsteine");
        // The keys are pack numbers, counted from 1, so the labels go to the packs for 4.99 and
        // 99.99.
        var labels = new Dictionary<int, string>
        {
            [3] = Text("shop_pack_label_popular", "Popular", "Beliebt"),
            [7] = Text("shop_pack_label_huge", "Huge", "Riesig"),
        };
        foreach (var (index, (price, gems)) in GemPacks.Index())
        {
            // Pack has already added the row, so the fields set below count on Add keeping this
            // very object.
            var pack = Pack(index + 1, Gems, name, price, $"gems_{gems}", $"Gems{index + 1}");
            pack.coinNumber = gems;
            // How many percent more gems the same money buys than in the first pack. For 1.99 it
            // is 85.4 gems against 80.8, which gives 105.7, cut to 105, so 5. The first pack gets
            // 0. The cast drops the fraction, so the gain is not overstated.
            pack.discount = (int)(100 * GemsForOne(price, gems) / GemsForOne(GemPacks[0].Price, GemPacks[0].Gems)) - 100;
            pack.labelDesc = labels.GetValueOrDefault(pack.sn, "");
            pack.labelColor = pack.labelDesc == "" ? "" : "Tag";
        }

        Pack(ShopIds.SeasonPass, Pass, Text("shop_pack_pass_name", "Season pass", "Saisonpass"), "4.99", "season_pass", "Star");
        WriteVip();
    }

    /// <summary>
    /// The prices are written with a point, and under German settings 0.99 would be read as 99,
    /// hence the fixed culture. Dividing by a decimal keeps the fraction.
    /// </summary>
    private static decimal GemsForOne(string price, int gems) => gems / decimal.Parse(price, CultureInfo.InvariantCulture);

    private void WriteVip()
    {
        string[] gifts =
        [
            Text("vip_award_gems", $"{DailyGems} gems every day", $"Täglich {DailyGems} Edelsteine"),
            Text("vip_award_tickets", $"{DailyTickets} tickets every day", $"Täglich {DailyTickets} Eiltickets"),
            Text("vip_award_builder", "A second builder", "Ein zweiter Bautrupp"),
            Text("vip_award_frame", "A golden background", "Ein goldener Hintergrund"),
        ];
        var total = Text("vip_total_gems", "{0}", "{0}");
        var remark = Text("vip_total_gems_remark", "in all", "insgesamt");
        Membership(ShopIds.VipMonth, 30, "4.99", "plane_ui_1", Text("vip_plane_1_name", "Toast Express", "Toast-Express"));
        Membership(ShopIds.VipQuarter, 90, "11.99", "plane_ui_2", Text("vip_plane_2_name", "Blue Monday", "Blauer Montag"));
        Add(new ConfNewDropTemplate { sn = ShopIds.VipDailyDrop, Gem = DailyGems }
            .With(RewardTypes.Item, ItemIds.ExpressTicket, DailyTickets));

        // Takes total, remark and gifts from WriteVip, so both passes show the same ones.
        // totalDiamond follows from the daily gems: 30 days make 1500, 90 days 4500.
        void Membership(int sn, int days, string price, string plane, string planeName)
        {
            Pack(sn, Vip, Text($"shop_pack_vip_{days}_name", $"{days} days as a VIP", $"{days} Tage als VIP"), price, $"vip_{days}", "Vip");
            Add(new ConfVIP
            {
                sn = sn,
                days = days,
                totalDiamond = days * DailyGems,
                diamondIcon = "Gem",
                desc1 = total,
                desc2 = remark,
                image = ["Gem", "icon_item_5005", "Hammer", "Crown"],
                rewardDesc = gifts,
                petName = planeName,
                petBody = plane,
                staticImage = "Vip",
            });
        }
    }

    /// <summary>
    /// Hands the row back so that the gem loop can fill in what the passes leave empty.
    /// </summary>
    private ConfRechargePackage Pack(int sn, int type, string name, string price, string product, string picture)
    {
        var pack = new ConfRechargePackage
        {
            sn = sn,
            type = type,
            name = name,
            rechargeImage = picture,
            priority = sn,
            sellType = ForMoney,
            priceId = $"{sn}",
            showPrice = price,
        };
        Add(pack);
        // The package's priceId is this sn as text, which ties the two rows together.
        Add(new ConfRechargePrice { sn = sn, iapName = product, googleProductId = $"tessaroon.{product}" });
        return pack;
    }
}
