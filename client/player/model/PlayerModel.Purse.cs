using System.Globalization;

namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    // A token is 10^18 base units; tables and labels count in thousandths of a token.
    private const long BaseUnitsPerThousandth = 1_000_000_000_000_000;
    private const int TradableHeroWorth = 90;

    /// <summary>The token balance in base units.</summary>
    public BigInteger Qorb { get; private set; }

    /// <summary>The balance in tokens, cut to three decimals.</summary>
    public decimal ShowQorb => decimal.CreateSaturating(Qorb / BaseUnitsPerThousandth) / 1000;

    public List<DiamondPair> TableFood { get; set; } = [];
    public List<DiamondPair> TableIron { get; set; } = [];

    /// <summary>Unix seconds, as is <see cref="LastVipRewardTime"/>.</summary>
    public long VipExpireTime { get; private set; }

    public long LastVipRewardTime { get; private set; }
    public int VipSn { get; private set; }
    public bool IsVip => PlayerInfoModel.Instance.CurrentTimestamp < VipExpireTime;

    /// <summary>What the player has paid, and an allowance for each tradable hero.</summary>
    public long totalCost { get; private set; }

    /// <summary>No text means no tokens.</summary>
    public static bool TryParseQorb(string? text, out BigInteger balance) =>
        BigInteger.TryParse(string.IsNullOrEmpty(text) ? "0" : text, CultureInfo.InvariantCulture, out balance);

    /// <summary>A text that is no whole number is logged and leaves the balance as it is.</summary>
    public void SetQorb(string? text)
    {
        if (TryParseQorb(text, out var balance)) Qorb = balance;
        else Log.Error("The token balance is no number", text);
        AnnounceTokens();
    }

    public BigInteger RealConfigQorb(int configValue) => (BigInteger)configValue * BaseUnitsPerThousandth;

    public decimal Config2ShowQorb(int configValue) => configValue / 1000m;

    public void InitDiamondPairs()
    {
        TableFood = [.. ConfFoodPrice.array.Select(row => new DiamondPair(row.resource, row.diamond))];
        TableIron = [.. ConfIronPrice.array.Select(row => new DiamondPair(row.resource, row.diamond))];
    }

    /// <inheritdoc cref="Shortfall.Gems"/>
    public int GetLackTokForGem(long amount, List<DiamondPair> steps) =>
        Shortfall.Gems(amount, steps.ConvertAll(step => new PriceStep(step.value, step.diamond)));

    /// <summary>Queues each reminder that is due and that the pop-up queue has not yet marked as shown for this very expiry.</summary>
    public void SetVipExpireTime(long milliseconds)
    {
        VipExpireTime = milliseconds / 1000;
        if (VipExpireTime < 1) return;
        var overdue = PlayerInfoModel.Instance.CurrentTimestamp - VipExpireTime;
        if (overdue > 0) Remind("VipPastTip", MessageQueueType.VipPast);
        if (overdue > GameConstants.VIP_PAY_NOTICE_TIME.Value) Remind("VipRenewTip", MessageQueueType.VipRenew);

        void Remind(string key, MessageQueueType popUp)
        {
            if (Settings.GetInt($"{key}_{ID}_{milliseconds}") == 0 && !MessageQueueManager.Instance.IsContainKey(popUp))
                MessageQueueManager.Instance.AddMessage(popUp, false, [milliseconds]);
        }
    }

    public void SetLastVipRewardTime(long milliseconds) => LastVipRewardTime = milliseconds / 1000;

    public void SetVipSn(int sn) => VipSn = sn;

    public void SetTotalCost(long totalPay) => totalCost = totalPay + (long)TradableHeroWorth * HeroModel.Instance.NftHeroCount();

    /// <summary>One step of a price table: so much of a resource for so many gems.</summary>
    public readonly record struct DiamondPair(int value, int diamond);
}
