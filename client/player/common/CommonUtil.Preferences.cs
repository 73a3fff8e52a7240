/*
 * Remembers the chat channel and the orders of the hero, troop and artifact lists in Settings.
 * Sort orders go through StoreOrder and StoredOrder, which write and read the name of the enum
 * value as text. The caller names the key for artifacts, so different lists can keep different
 * orders.
 */
namespace Tessaroon.Client;

public static partial class CommonUtil
{
    public const string saveHeroListTypeName = "SaveHeroListType";
    public const string saveTroopListTypeName = "SaveTroopListType";
    public const string PreChatType = "chat_type";

    private const int WorldChat = 1;

    /// <summary>
    /// Without a league the stored choice is passed over but not erased, so it counts again once
    /// there is one.
    /// </summary>
    public static int GetPreChatType() => AllianceModel.Instance.HasLeague ? Settings.GetInt(PreChatType, WorldChat) : WorldChat;

    public static void SetPreChatType(int type) => Settings.Set(PreChatType, type);

    public static HeroListSortType GetHeroListSortType() => StoredOrder<HeroListSortType>(saveHeroListTypeName);

    /// <summary>The order by class is not remembered.</summary>
    public static void SetHeroListSortType(HeroListSortType type) =>
        StoreOrder(saveHeroListTypeName, type == HeroListSortType.Class ? HeroListSortType.Power : type);

    public static TroopListSortType GetTroopListSortType() => StoredOrder<TroopListSortType>(saveTroopListTypeName);

    public static void SetTroopListSortType(TroopListSortType type) => StoreOrder(saveTroopListTypeName, type);

    public static ArtifactSortType GetArtifactSortType(string saveArtifactListTypeName) =>
        StoredOrder<ArtifactSortType>(saveArtifactListTypeName);

    public static void SetArtifactSortType(string saveArtifactListTypeName, ArtifactSortType type) =>
        StoreOrder(saveArtifactListTypeName, type);

    /// <summary>
    /// A missing or unknown name matches nothing, and Array.Find then gives the value 0, such as
    /// Power or Rarity.
    /// </summary>
    private static T StoredOrder<T>(string key) where T : struct, Enum =>
        Array.Find(Enum.GetValues<T>(), order => order.ToString() == Settings.GetText(key));

    private static void StoreOrder<T>(string key, T order) where T : struct, Enum => Settings.Set(key, order.ToString());
}
