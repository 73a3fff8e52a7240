/*
 * Presents the bonus that ItemModel reports as a chip with a bar, a time and a tip. InitData picks
 * the bonus and decides whether the chip shows. After that the owner has to keep calling OnUpdate,
 * which renews bar and time about once a second until UpdateSlider finds the time used up and
 * hides the chip. OnAwake and OnDestroy belong together, as they add and remove the same listener.
 */
namespace Tessaroon.Client;

/// <summary>Shows a running resource bonus: its icon and the time left, and at a tap what it does.</summary>
public sealed class MainUI_AddResItem : IOwner
{
    private static readonly Vector2 TipAbove = new(0, 0.25f), TipBelow = new(0.4f, -0.2f);

    [Child(".")] private readonly GameButton Slider_AddResItemBtn = null!;
    [Child("Slider_AddResItem")] private readonly Slider Slider_AddResItem = null!;
    [Child("Slider_AddResItem/Image_ResAdd")] private readonly Image Image_ResAdd = null!;
    [Child("Slider_AddResItem/Image_ResAdd")] private readonly GameButton Image_ResAddBtn = null!;
    [Child("Slider_AddResItem/Text_ResAddTime")] private readonly Text Text_ResAddTime = null!;
    private readonly SceneObject mSceneObject;

    private DHumanBuff? curData;
    private float oldTime;
    private int _Type;

    public MainUI_AddResItem(SceneObject root)
    {
        mSceneObject = root;
        root.Bind(this);
        // Bind has to run first, because it fills the two button fields. Earlier listeners are
        // cleared so that a tap opens the tip once.
        foreach (var button in (GameButton[])[Slider_AddResItemBtn, Image_ResAddBtn])
        {
            button.ClearListeners();
            button.Clicked += () => OnClickAddRes(null);
        }
    }

    public bool IsDestroyed => mSceneObject.IsDestroyed;

    public void OnAwake() => NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, refreshUI);

    public void OnDestroy() => NotificationManager.Instance.Remove(ApplicationCMD.SETTING_LANGUAGE_CHANGE, refreshUI);

    /// <summary>The time is the only text, and is written anew within a second.</summary>
    public void refreshUI()
    {
    }

    /// <param name="type">The resource that this place stands for; 0 or less for any.</param>
    public void InitData(int type)
    {
        _Type = type;
        curData = ItemModel.Instance.GetAddItemRes();
        var row = ConfItem.Get(curData?.sn ?? 0);
        // A type of 0 or less skips the test of p1, so then a row for the item is enough.
        mSceneObject.Active = row is not null && (type <= 0 || row.p1.Contains(type));
        if (!mSceneObject.Active) return;
        Image_ResAdd.SetSprite(IconType.Item, row!.effectImage);
        // Written at once instead of at the next tick. This also hides the chip again if the bonus
        // has already run out.
        UpdateSlider();
    }

    public void OnUpdate()
    {
        if (Time.Unscaled - oldTime < 1) return;
        UpdateSlider();
        oldTime = Time.Unscaled;
    }

    public void UpdateSlider()
    {
        // The expiry is in milliseconds and the clock in seconds, hence the division: 10,900
        // against a clock of 4 leaves 6.
        var left = curData is null ? 0 : (int)(curData.expireTime / 1000 - PlayerInfoModel.Instance.CurrentTimestamp);
        if (left <= 0)
        {
            mSceneObject.Active = false;
            // From here on OnBox does nothing, and only InitData can bring the chip back.
            curData = null;
            return;
        }

        // The share of the whole span that is left: 900 of 3600 seconds gives 0.25. A span below
        // one second counts as 1, which avoids a division by zero.
        Slider_AddResItem.Value = (float)left / Math.Max((curData!.expireTime - curData.createTime) / 1000, 1);
        Text_ResAddTime.Value = TimeHelper.ToTimeText4(left);
    }

    public void OnClickAddRes(object? argument) => OnBox();

    public void OnBox()
    {
        if (curData is null || ConfItem.Get(curData.sn) is not { } row) return;
        // The time is taken from the label, so tip and chip agree.
        var words = GameText.Of(row.effectDes, Text_ResAddTime.Value.TrimEnd());
        var place = Slider_AddResItem.Transform.WorldPosition + (_Type == 0 ? TipBelow : TipAbove);
        TipManager.Instance.ShowCommonTip(GameText.Of(row.name), words, place, _Type == 0 ? 1 : 0);
    }
}
