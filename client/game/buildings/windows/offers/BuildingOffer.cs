using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>A row of a <see cref="BuildingOffers{TOffer}"/>: a building with its time and price, or with a lock and the reason.</summary>
public abstract class BuildingOffer : BuildingCard
{
    private const float RoomForMissing = 26;

    [Child("Time")] private readonly SceneObject time = null!;
    [Child("Time/Text")] private readonly Text Text_UpgradeTime = null!;
    [Child("Text_Missing")] private readonly Text Text_Missing = null!;
    [Child("Rect_BuildTok")] private readonly GameButton Rect_BuildTok = null!;
    [Child("Rect_BuildTok/Face/Price/Icon")] private readonly Image Image_Tok = null!;
    [Child("Rect_BuildTok/Face/Price/Text")] private readonly Text Text_TokNum = null!;
    [Child("Image_Lock")] private readonly GameButton Image_Lock = null!;

    private string? lockReason;
    private float buttonY;

    public abstract void onhandleClick();

    protected static T Add<T>(string template, SceneObject parent) where T : BuildingOffer
    {
        var item = CellTemplates.Add<T>(template, parent);
        item.SceneObject.Bind(item);
        item.Wire();
        return item;
    }

    /// <param name="lockedBecause">Takes the place of the building's purpose.</param>
    /// <param name="description">Takes it too, if nothing is locked.</param>
    protected void Offer(ConfBuilding row, int level, Work work, string? lockedBecause, string? description = null)
    {
        lockReason = lockedBecause;
        var isLocked = lockedBecause is not null;
        var hasPrice = ConfGameResource.Get(work.Resource) is not null;
        var missing = work.Cost - PlayerModel.Instance.GetTokForInt(work.Resource);
        Show(row, level, lockedBecause ?? description ?? PurposeOf(row), isLocked);
        Image_Lock.SceneObject.Active = isLocked;
        Rect_BuildTok.SceneObject.Active = !isLocked;
        time.Active = !isLocked;

        Text_UpgradeTime.Value = $"{work.Seconds}s";
        Image_Tok.SceneObject.Active = hasPrice && work.Cost > 0;
        if (hasPrice) Image_Tok.SetSprite(IconType.Token, IconOf(work.Resource));
        Text_TokNum.Value = hasPrice ? Price(work.Cost) : "";

        var isShort = !isLocked && hasPrice && missing > 0;
        Text_Missing.Value = isShort ? GameText.Of("building_missing", NumHelper.ToNumberString(missing)) : "";
        Rect_BuildTok.SetButtonEnable(!isShort);
        Rect_BuildTok.Transform.SetAnchorPositionY(isShort ? buttonY - RoomForMissing : buttonY);
    }

    protected static string PurposeOf(ConfBuilding row) => GameText.Of(ConfBuildingClass.Get(row.buildingClass)?.buildDesc);

    // A grey price answers a tap as well, with what is missing. A lock only says what it waits for: while the builder is busy, a request
    // would first ask for gems to free him.
    private void Wire()
    {
        buttonY = Rect_BuildTok.Transform.AnchoredPosition.Y;
        Rect_BuildTok.Clicked += onhandleClick;
        Rect_BuildTok.onUnEnableClick += onhandleClick;
        Image_Lock.Clicked += () => TipManager.Instance.ShowErrorTip(lockReason, isKey: false);
    }
}
