namespace Tessaroon.Rows;

/// <summary>The analytics events of the shop, its purchases and the films.</summary>
internal sealed class ShopEventRows : RowSet
{
    private const string Pay = "pay";

    protected override void Write()
    {
        foreach (var sn in (int[])[330001, 330002, 330003, 330004]) Add(new ConfSdkPayData { sn = sn, type = Pay, key = $"pay_step_{sn}" });

        foreach (var sn in (int[])[50100, 50101, 50200, 50201, 50300, 50301, 50400, 50401, 50500, 50501, 50600])
        {
            Add(new ConfEnterPayData { sn = sn, type = Pay, key = $"pay_entry_{sn}" });
        }

        Add(new ConfRechargeData { sn = 100000, type = Pay, key = "gems_bought" });
        Add(new ConfRechargeData { sn = 100001, type = Pay, key = "vip_bought" });
        Add(new ConfSpecialSellShow { sn = 200000, type = Pay, key = "sale_shown" });
        Add(new ConfSpecialSellBuy { sn = 210000, type = Pay, key = "sale_ordered" });
        Add(new ConfGiftBagBuy { sn = 220000, type = Pay, key = "gift_bag_bought" });
        Add(new ConfVideoAd { sn = 440008, type = "advert", key = "film_reminder_changed" });
    }
}
