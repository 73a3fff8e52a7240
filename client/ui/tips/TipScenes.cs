/*
 * Shows tips with sample data, one scene for each kind or group. Most scenes call Show, which
 * prepares the game with a player, takes the position of the tip layer as the point and runs the
 * named entries of Samples. The floating scene also repeats its messages, and the network scene
 * calls TipManager directly, as its signs have no entry in Samples.
 */
namespace Tessaroon.Client;

/// <summary>Each tip and floating message with made-up words. The point is in world units.</summary>
public static class TipScenes
{
    /// <summary>
    /// Big and Family get the point in canvas units, the other tips in world units. Task lowers it
    /// by 2.3 because the item tip adds TaskDrop again: 0 becomes -2.3 and then 0, so the two
    /// numbers have to stay equal.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<Vector2>> Samples { get; } = new Dictionary<string, Action<Vector2>>
    {
        ["Item"] = point => Tips.ShowItemTip(null, point, ItemIds.DoubleDay),
        ["Task"] = point => Tips.ShowItemTip(null, point - new Vector2(0, 2.3f), ItemIds.Coffee, istask: true, PageTipType.Inventory),
        ["Common"] = point => Tips.ShowCommonTip(TextOf("tip_title"), TextOf("tip_text"), point - new Vector2(0, 0.7f)),
        ["Big"] = point => Tips.ShowBigCommonTip(TextOf("tip_title"), TextOf("tip_text"), FromMiddle(point)),
        ["Family"] = point => Tips.ShowFamilyTip(TextOf("notice_title"), TextOf("notice_text"), FromMiddle(point)),
        ["Standing"] = point => Tips.ShowBottomAnchorTip(TextOf("tip_title"), TextOf("tip_text"), point),
        ["Summon"] = point => Tips.ShowSummonTip(
            TextOf("tip_title"), TextOf("tip_text"), TextOf("chance_title"), TextOf("chance_text"),
            TextOf("notice_title"), TextOf("notice_text"), point),
        ["Chances"] = point => Tips.ShowDropProbabilityTip(TextOf("chance_title"), TextOf("chance_text"), TextOf("chance_note"), point),
        ["Refusal"] = _ => Tips.ShowErrorTip("gallery_float_text"),
        ["Energy"] = _ => Tips.ShowRevertEnergyTip("gallery_float_gift", "+20", "1", tipHeight: -200),
        ["Gain"] = _ => Tips.ShowUseItemTip("Food", "+2400"),
        ["Ticker"] = _ => Tips.ShowTipsLoginBroadcast("Marmalade <3"),
    };

    private static TipManager Tips => TipManager.Instance;

    /// <summary>The game with a player, and nothing on the screen but the city.</summary>
    internal static void Prepare(SceneContext scene)
    {
        scene.Boot();
        WindowScenes.ShowBackdrop();
        new MadeUpPlayer().LogIn();
    }

    /// <summary>
    /// Turns tip_title into the key gallery_tip_title and returns its text. Refusal and Energy pass
    /// whole keys instead, as isKey stays true for them.
    /// </summary>
    internal static string TextOf(string name) => GameText.Of($"gallery_{name}");

    private static Vector2 FromMiddle(Vector2 point) => LayerManager.GetLayerContainer(LayerType.TipLayer).WorldToLocal(point);

    private static void Show(SceneContext scene, params string[] samples)
    {
        Prepare(scene);
        var middle = LayerManager.GetLayerContainer(LayerType.TipLayer).WorldPosition;
        // The samples run in the given order, and a name that Samples does not have throws.
        foreach (var sample in samples) Samples[sample](middle);
    }

    [Scene("tips/item")]
    private static void ShowItem(SceneContext scene) => Show(scene, "Item");

    [Scene("tips/common")]
    private static void ShowCommon(SceneContext scene) => Show(scene, "Common");

    [Scene("tips/family")]
    private static void ShowFamily(SceneContext scene) => Show(scene, "Family");

    [Scene("tips/standing")]
    private static void ShowStanding(SceneContext scene) => Show(scene, "Standing");

    [Scene("tips/summon")]
    private static void ShowSummon(SceneContext scene) => Show(scene, "Summon");

    [Scene("tips/chances")]
    private static void ShowChances(SceneContext scene) => Show(scene, "Chances");

    [Scene("tips/floating")]
    private static void ShowFloating(SceneContext scene)
    {
        // This has to come first, as it also prepares the game. The ticker is started once, the
        // three messages again and again.
        Show(scene, "Ticker");
        DelayedCalls.Add(scene, 0, Float, repeatEvery: 3);

        // These three samples ignore the point, so default will do.
        static void Float() => Array.ForEach(["Refusal", "Energy", "Gain"], sample => Samples[sample](default));
    }

    [Scene("tips/network")]
    private static void ShowNetwork(SceneContext scene)
    {
        Prepare(scene);
        // Neither sign enters openTips, so a press leaves both as they are.
        Tips.WifiTips();
        Tips.WaitTips();
    }
}
