/*
 * Fills one template from an item's row or from a plain title and text, then lets the bubble place
 * itself. TipManager activates the view before it calls in here, so a call that finds no item has
 * to close it again. The Init methods go through Fill, which sets each line anew because the view
 * is kept between showings, and only then pop up.
 */
namespace Tessaroon.Client;

/// <summary>Describes an item: name, stars, use and source. Also the large tip with a title and a text.</summary>
public sealed class ItemTipsScript : TipBubble
{
    private const int UsableType = 5, EnergyUse = 3;

    /// <summary>The cells of a task name a point this far below themselves, in world units.</summary>
    private const float TaskDrop = 2.3f;

    [Child("Head/Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;
    [Child("Text_Relic")] private readonly Text Text_Relic = null!;
    [Child("Text_DropOut")] private readonly Text Text_DropOut = null!;
    [Child("Text_Get")] private readonly Text Text_Get = null!;
    [Child("Text_Null1")] private readonly SceneObject Text_Null1 = null!;
    [Child("Text_Null2")] private readonly SceneObject Text_Null2 = null!;
    [Child("Text_Null3")] private readonly SceneObject Text_Null3 = null!;
    [Child("Head/Rect_Stars")] private readonly SceneObject Rect_StarsObj = null!;
    [Child("Head/Rect_Stars")] private readonly SceneObject[] Rect_Stars = null!;

    public void InitItemTipUI(ItemData? itemData, Vector2 point, int itemsn, bool istask, PageTipType type)
    {
        if ((itemData?.ConfItem ?? ConfItem.Get(itemsn)) is not { } item)
        {
            Log.Error($"There is no item {itemsn} to explain");
            // The view is already active here and would keep the words of its last showing.
            TipManager.Instance.HideItemTip();
            return;
        }

        var hint = HintOf(item, type);
        if (type == PageTipType.EditTeam) Fill(item.name, null, item.star, item.relicDes, hint);
        else Fill(item.name, item.des, item.star, item.relicDes, hint, item.increaseDes);
        PopUpAtItem(point, istask);
    }

    [Uncalled]
    public void InitFakeItemTipUI(ConfNewDropGroups itemData, Vector2 point, int itemsn, bool istask, PageTipType type)
    {
        Fill(itemData.name, itemData.tipContent);
        PopUpAtItem(point, istask);
    }

    /// <param name="point">In canvas units from the middle of the screen.</param>
    public void InitCommonTipUI(string? title, string? info, Vector2 point)
    {
        Fill(title, info);
        PopUp(point);
    }

    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void HideTipChildUI() { }

    private static string? TextOf(string? key) => LanguageManager.Instance.GetLanguageText(key);

    /// <summary>
    /// The energy arm comes first, since outside Inventory the next arm would match too and leave
    /// out the player's maximum. Inventory gives a hint only for the listed types: type 5 with
    /// useType 4 has one there, with useType 6 it gets null.
    /// </summary>
    private static string? HintOf(ConfItem item, PageTipType page) => (page, item) switch
    {
        (_, { type: UsableType, useType: EnergyUse }) =>
            LanguageManager.Instance.GetLanguageText(item.tips, PlayerModel.Instance.Max_PveEnergy),
        (not PageTipType.Inventory, _) or (_, { type: 9 or 10 or 12 } or { type: UsableType, useType: 4 or 5 or 19 }) => TextOf(item.tips),
        _ => null,
    };

    private void Fill(string? nameKey, string? infoKey, int stars = 0, string? relicKey = null, string? hint = null, string? getKey = null)
    {
        Text_Name.Value = TextOf(nameKey) ?? "";
        // The parent is Head, which also holds the stars, so without a name no stars show either.
        Text_Name.Transform.Parent!.SceneObject.Active = Text_Name.Value != "";
        Rect_StarsObj.Active = stars != 0;
        Rect_Stars.ShowFirst(stars);
        Write(Text_Info, TextOf(infoKey));
        Write(Text_Relic, TextOf(relicKey));
        // The info has to be written before this, as a hint that it already contains is dropped.
        Write(Text_DropOut, hint is not null && Text_Info.Value.Contains(hint) ? null : hint);
        Write(Text_Get, TextOf(getKey));
        // These follow the active flags that Write has just set. With only a name and an info,
        // Text_Null2 is on and the other two are off.
        Text_Null1.Active = Text_DropOut.SceneObject.Active;
        Text_Null2.Active = Text_Info.SceneObject.Active && Text_Name.Value != "";
        Text_Null3.Active = Text_Get.SceneObject.Active;
    }

    /// <summary>It opens towards the middle of the screen, but always above a task.</summary>
    private void PopUpAtItem(Vector2 point, bool istask)
    {
        var place = Transform.Parent!.WorldToLocal(istask ? point + new Vector2(0, TaskDrop) : point);
        // Replaces the leaning set by TipManager: a place at Y 100 asks for below, one at -100 for
        // above. The bubble still takes the roomier side when the wanted one is too small.
        Leaning = !istask && place.Y > 0 ? 1 : 0;
        PopUp(place);
    }
}
