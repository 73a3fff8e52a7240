/*
 * Shows the words of a guide step on three hint panels that share one speaker figure and one name.
 * The SetText methods go through ShowHint, which turns on its own panel and leaves the others as
 * they are. Hiding is left to HideHints, which Clear calls, so Clear has to run between two steps
 * or an old hint stays beside the new one.
 */
namespace Tessaroon.Client;

public sealed partial class Window_GuideMask
{
    [Child("GuideText1")] private readonly Transform hint1 = null!;
    [Child("GuideText2")] private readonly Transform hint2 = null!;
    [Child("GuideText3")] private readonly Transform hint3 = null!;
    [Child("GuideText1/Image/Text1")] private readonly Text text1 = null!;
    [Child("GuideText2/Image/Text2")] private readonly Text text2 = null!;
    [Child("GuideText3/Image/Text3")] private readonly Text text3 = null!;
    [Child("GuideText1/DialogName")] private readonly SceneObject namePlate1 = null!;
    [Child("GuideText2/DialogName")] private readonly SceneObject namePlate2 = null!;
    [Child("GuideText3/DialogName")] private readonly SceneObject namePlate3 = null!;
    [Child("GuideText1/DialogName/Text")] private readonly Text name1 = null!;
    [Child("GuideText2/DialogName/Text")] private readonly Text name2 = null!;
    [Child("GuideText3/DialogName/Text")] private readonly Text name3 = null!;
    [Child("GuideText2/NextBtn")] private readonly GameButton nextButton2 = null!;
    [Child("GuideText3/NextBtn")] private readonly GameButton nextButton3 = null!;
    [Child("Speaker")] private readonly HeroDisplayHandlePool speakerDisplay = null!;

    /// <summary>
    /// Made in the constructor only after Bind, because it needs the bound speakerDisplay.
    /// </summary>
    private readonly GuideSpeaker speaker;

    private Transform[] Hints => [hint1, hint2, hint3];

    /// <summary>A hint without a button, for a step that ends by a tap in the hole.</summary>
    public void SetText1(string msg, float posY) => ShowHint(hint1, text1, msg, posY);

    /// <summary>A hint with a button, over a background without a hole.</summary>
    public void SetText2(string msg, float posY, bool isBlack)
    {
        // Clear leaves the background off and without a hole, so this call alone brings it back,
        // with an alpha of 0.6 when black and 0.02 otherwise.
        ShowBackground(isBlack ? bgAlpha : ClearAlpha);
        ShowHint(hint2, text2, msg, posY);
        // Has to follow ShowHint, so that the layout is worked out from the new text.
        Layout.RebuildNow(hint2);
    }

    /// <summary>A hint with a button, beside a hole that is only to be looked at.</summary>
    public void SetText3(string msg, float posY, bool isBlack) => ShowHint(hint3, text3, msg, posY);

    /// <summary>Stands the row's left speaker beside the hint and writes the name on it.</summary>
    public void SetSpeaker(ConfGuideDialog row)
    {
        var part = GuideSpeakerPart.Left(row);
        speakerDisplay.SceneObject.Active = true;
        speakerDisplay.Transform.LocalPosition = part.Position;
        speakerDisplay.Transform.Scale = new(part.Scale);
        speaker.SetRoleData(part);
        WriteName(GuideWords.Of(part.Name));
    }

    private static void ShowHint(Transform hint, Text label, string msg, float posY)
    {
        hint.SceneObject.Active = true;
        // Replaces only the height; the other coordinates stay as they are in the view.
        hint.LocalPosition = hint.LocalPosition with { Y = posY };
        label.Value = GuideWords.Of(msg);
        BlackTransitionsManager.AwaitPictures();
    }

    private void HideHints()
    {
        foreach (var hint in Hints) hint.SceneObject.Active = false;
        speakerDisplay.SceneObject.Active = false;
        WriteName("");
    }

    /// <summary>
    /// Writes to all three plates, so SetSpeaker need not know which hint is shown and may run
    /// before or after SetText. An empty name switches the plates off.
    /// </summary>
    private void WriteName(string name)
    {
        foreach (var plate in new[] { namePlate1, namePlate2, namePlate3 }) plate.Active = name != "";
        foreach (var text in new[] { name1, name2, name3 }) text.Value = name;
    }
}
