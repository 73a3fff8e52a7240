namespace Tessaroon.Client;

/// <summary>A class is researched. Its data is the class's key.</summary>
[Window(
    WindowType.Window_BuildTrainResearchDone, "Window_BuildTrain/Window_BuildTrainResearchDone", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildTrainResearchDone : CollectedWindow
{
    [Child("Rect_Hero/Item/Icon")] private readonly Image Image_HeroIcon = null!;
    [Child("Rect_Hero/Title/Num")] private readonly Text Text_Name = null!;

    protected override bool Takes(object data) => data is int;

    protected override void OnData()
    {
        if (Data is not int sn || ConfTrainningFormula.Get(sn) is not { } row) return;
        Image_HeroIcon.SetSprite(IconType.TrainIcon, row.trainningIcon);
        Text_Name.SetI18N(row.trainningName);
    }
}
