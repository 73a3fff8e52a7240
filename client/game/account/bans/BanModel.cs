namespace Tessaroon.Client;

/// <summary>What the player is barred from, and until when. A ban that has run out stays on record.</summary>
public sealed class BanModel : Singleton<BanModel>, ISessionState
{
    public const long Permanent = -1;

    private const string AccountKey = "reconnect_message_server_banned_001", ChatKey = "message_banned_from_chat";

    private readonly Dictionary<int, DBaninfo> banDic = [];

    // The server set the end by its own clock, which may be far ahead of this device's.
    private static long Now => TimeHelper.DateTimeToJavaLongTime(PlayerInfoModel.Instance.ServerTime);

    public void SCHumanBaninfoUpdate(SCHumanBaninfoUpdate? message)
    {
        if (message is null) Log.Error("SCHumanBaninfoUpdate error null");
        foreach (var ban in message?.baninfos ?? []) banDic[ban.banType] = ban;
    }

    public DBaninfo? GetBanInfo(int banType) => banDic.GetValueOrDefault(banType);

    public bool IsBan(int banType) =>
        GetBanInfo(banType) is { } ban && (ban.banTime == Permanent || ban.banTime > Now);

    public string GetBanReason(int banType)
    {
        var text = (GetBanInfo(banType), (BanType)banType) switch
        {
            (null, _) => Without(ChatKey),
            (var ban, BanType.ACCOUNT) => DescribeAccountBan(ban.banReason, ban.banTime),
            (var ban, BanType.CHAT) => Describe(ChatKey, WithTimeLeft(ban.banReason, ban.banTime)),
            (var ban, BanType.CHARGE) => Describe("message_banned_from_purchase", WithTimeLeft(ban.banReason, ban.banTime)),
            (var ban, _) => Describe(ChatKey, Markup.Quote(ban.banReason ?? "")),
        };
        Log.Info($"ban reason ======{text}");
        return text;

        string Describe(string key, string reason) => IsBan(banType) ? GameText.Of(key, reason) : Without(key);

        static string Without(string key) => GameText.Of(key, "").TrimEnd();
    }

    public void OnSessionEnded() => banDic.Clear();

    internal static string DescribeAccountBan(string? reason, long end) => GameText.Of(AccountKey, WithTimeLeft(reason, end));

    private static string WithTimeLeft(string? reason, long end)
    {
        var text = Markup.Quote(reason ?? "");
        var seconds = (end - Now) / 1000;
        if (seconds < 1) return text;
        var left = TimeHelper.ToTimeText7(int.CreateSaturating(seconds));
        return text + GameText.Of("reconnect_message_server_banned_time_remaining", left);
    }
}
