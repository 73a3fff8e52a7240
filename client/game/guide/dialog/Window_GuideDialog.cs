using System.Collections;

namespace Tessaroon.Client;

/// <summary>The talk of a guide: a speaker on the left or right, or words in the middle, typed out over an optional picture.</summary>
[View(GameUINames.GuideDialog)]
public sealed class Window_GuideDialog
{
    private const int LeftSpeaks = 1, RightSpeaks = 2;
    private const float LetterPause = 0.03f, NextHigh = 74, NextLow = 44, BobSeconds = 0.8f;
    private const IconType DefaultScene = IconType.UI_guide_scene_step_002;

    [Child("BgImage")] private readonly Image lowerPicture = null!;
    [Child("BgImage/Top")] private readonly Image upperPicture = null!;
    [Child("BgImage/zombieImage")] private readonly Image zombieImage = null!;
    [Child("MiddleDialog")] private readonly UTweenAlpha middleBox = null!;
    [Child("MiddleDialog/Image/DialogText")] private readonly Text middleText = null!;
    [Child("LeftLowerSkip")] private readonly SceneObject skipGroup = null!;
    [Child("LeftLowerSkip/SkipBtn")] private readonly GameButton skipButton = null!;
    [Child("RightLowerNext/NextBtn")] private readonly GameButton nextButton = null!;
    [Child("RightLowerNext/NextBtn/Rect_Ut")] private readonly SceneObject waitSign = null!;
    [Child("BlackMod")] private readonly Image blackCover = null!;

    private readonly SceneObject view;
    private readonly IGuideSteps guide;
    private readonly DelegateRoutine routines;
    private readonly GuideDialogSide left, right;
    private readonly GuideBattleCheck battleCheck = new();
    private ConfGuideDialog? guideDialogConfig;
    private ConfGuideClient? _guideClient;
    private Tween? mySequence;
    private Routine? typing;
    private Text? typed;

    /// <param name="view">A copy of <see cref="GameUINames.GuideDialog"/>. It is hidden until the first <see cref="SetDialog"/>.</param>
    public Window_GuideDialog(SceneObject view, IGuideSteps? guide = null)
    {
        this.view = view;
        this.guide = guide ?? GuideManager.Instance;
        view.Bind(this);
        routines = view.GetOrAdd<DelegateRoutine>();
        left = new(view, "Left");
        right = new(view, "Right");
        skipButton.Clicked += OnClickSkip;
        nextButton.Clicked += OnClickNext;
        lowerPicture.Get<GameButton>()!.Clicked += OnClickNext;
        upperPicture.Get<GameButton>()!.Clicked += OnClickNext;
        blackCover.CrossFadeAlpha(0);
        NotificationManager.Instance.Add(ApplicationCMD.ON_HIDE_GUIDE_DIALOG_BLACK, OnHideBlack, view);
        Close();
    }

    /// <summary>The name of the picture behind the talk; empty without one.</summary>
    public string GuideSceneStepCommon { get; private set; } = "";

    /// <summary>Also between two steps, when nobody speaks but the screen stays dark.</summary>
    public bool IsShown => view.Active;

    public bool IsOpen() => guideDialogConfig is not null;

    /// <summary>Decodes the picture of a step ahead. Otherwise what lies behind it would be seen for a moment.</summary>
    public static void PrepareScene(ConfGuideClient step)
    {
        var name = ConfGuideDialog.Get(step.dialogId)?.dialogBg;
        if (!Enum.TryParse<IconType>(name, out var scene)) return;
        foreach (var layer in (string[])[name, $"{name}_1"]) AssetManager.Instance.LoadSpriteItem(scene, layer)?.Prepare();
    }

    /// <summary>A step whose dialog row is missing is logged and closes the dialog, which would otherwise block the screen.</summary>
    public void SetDialog(ConfGuideClient guideConfig)
    {
        if (ConfGuideDialog.Get(guideConfig.dialogId) is not { } row)
        {
            Log.Error($"Guide step {guideConfig.sn} has no dialog {guideConfig.dialogId}");
            Close();
            return;
        }

        Clear();
        routines.StopAllRoutines();
        view.Active = true;
        BlackTransitionsManager.AwaitPictures();
        _guideClient = guideConfig;
        guideDialogConfig = row;
        ShowWords(row);
        ShowScene(row);
        skipGroup.Active = guideConfig.skipId != 0;
        ShowNextButton();
        battleCheck.Open();
    }

    /// <summary>Between two steps: the boxes and buttons go, the speakers and the picture stay.</summary>
    public void Clear()
    {
        left.Box.Active = false;
        right.Box.Active = false;
        middleBox.SceneObject.Active = false;
        skipGroup.Active = false;
        nextButton.SceneObject.Active = false;
        mySequence?.Kill();
        guideDialogConfig = null;
    }

    public void Close()
    {
        routines.StopAllRoutines();
        Clear();
        DestroyRole();
        view.Active = false;
        battleCheck.Close();
    }

    /// <summary>Shows at once what is still being typed.</summary>
    /// <returns>False if all of it could be read already.</returns>
    public bool CompleteWords()
    {
        if (typed is not { } label || label.VisibleCharacters >= label.Value.Length) return false;
        typing?.Stop();
        label.VisibleCharacters = label.Value.Length;
        return true;
    }

    /// <param name="obj">The alpha of the black cover, 0 or 1.</param>
    public void OnHideBlack(object? obj) =>
        EventValue.Unpack<int>(ApplicationCMD.ON_HIDE_GUIDE_DIALOG_BLACK, obj, alpha => blackCover.CrossFadeAlpha(alpha));

    public static IEnumerator TypeTextEffect(Text text, string msg, float letterPause)
    {
        text.Value = msg;
        text.VisibleCharacters = 0;

        // By the clock and not by the frame, or a slow machine would type slowly.
        var begin = Time.Now;
        while (text.VisibleCharacters < msg.Length)
        {
            text.VisibleCharacters = (int)Math.Min(msg.Length, 1 + ((Time.Now - begin) / letterPause));
            yield return Wait.Seconds(letterPause);
        }
    }

    public IEnumerator ZombieDisapper()
    {
        yield return Wait.Seconds(0.8f);
        zombieImage.CrossFadeAlpha(0, 1.5f);
    }

    private void ShowWords(ConfGuideDialog row)
    {
        if (row.msgPos is not (LeftSpeaks or RightSpeaks))
        {
            DestroyRole();
            OpenBox(middleBox.SceneObject, middleBox, middleText, row.msg);
            middleBox.PlayForward();
            return;
        }

        var isLeft = row.msgPos == LeftSpeaks;
        var side = isLeft ? left : right;
        OpenBox(side.Box, side.Fade, side.Label, row.msg);
        side.SetRole(isLeft ? GuideSpeakerPart.Left(row) : GuideSpeakerPart.Right(row), slidesIn: row.dialogAnim == 1);
        left.SetRoleScale(row.leftRoleScale);
        right.SetRoleScale(row.rightRoleScale);
        left.Speaker.SetRoleColor(speaks: isLeft);
        right.Speaker.SetRoleColor(speaks: !isLeft);
    }

    private void OpenBox(SceneObject box, UTweenAlpha fade, Text label, string key)
    {
        box.Active = true;
        fade.Stop();
        fade.ResetToBeginning();
        typed = label;
        typing = routines.StartRoutine(TypeTextEffect(label, GuideWords.Of(key), LetterPause));
    }

    private void DestroyRole()
    {
        left.DestroyRole();
        right.DestroyRole();
    }

    private void ShowScene(ConfGuideDialog row)
    {
        zombieImage.SceneObject.Active = row.additionImage == 1;
        zombieImage.CrossFadeAlpha(1);
        if (row.shadowDisappear == 1) routines.StartRoutine(ZombieDisapper());

        // The pictures take the tap that goes on, also while they are invisible.
        GuideSceneStepCommon = row.dialogBg;
        var alpha = row.dialogBg == "" ? 0 : 1;
        lowerPicture.CrossFadeAlpha(alpha);
        upperPicture.CrossFadeAlpha(alpha);
        lowerPicture.Transform.Scale = new(LayerManager.Instance.UIAspectRatioInfo.EnlargeMultiple);
        if (row.dialogBg == "") return;

        var scene = Enum.TryParse<IconType>(row.dialogBg, out var named) ? named : DefaultScene;
        SetPictures(scene);
        AssetManager.Instance.LoadOneSpriteAsync(scene, AssetType.IconObjectDictionary, _ =>
        {
            if (view.IsAlive && guideDialogConfig?.dialogBg == row.dialogBg) SetPictures(scene);
        });
    }

    /// <summary>The default scene stands in for one that has not arrived.</summary>
    private void SetPictures(IconType scene)
    {
        var assets = AssetManager.Instance;
        lowerPicture.Sprite = assets.FindSprite(scene, $"{scene}") ?? assets.LoadSpriteItem(DefaultScene, $"{DefaultScene}");
        upperPicture.Sprite = assets.FindSprite(scene, $"{scene}_1") ?? assets.LoadSpriteItem(DefaultScene, $"{DefaultScene}_1");
    }

    private void ShowNextButton()
    {
        var button = nextButton.Transform;
        nextButton.SceneObject.Active = true;
        waitSign.Active = false;
        button.AnchoredPosition = button.AnchoredPosition with { Y = NextHigh };
        mySequence = button.MoveAnchored(Axis.Vertical, NextLow, BobSeconds).Eased(Ease.InOutSine).Repeat(yoyo: true);
    }

    private void OnClickNext() => guide.Next();

    private void OnClickSkip()
    {
        if (guideDialogConfig is null || _guideClient is not { } step) return;

        // The first tap brings a question, which the same button answers.
        Pointer.EndRun();
        guide.SkipSendEvent(guideDialogConfig.sn);
        if (battleCheck.CheckToBattle(step.skipId)) waitSign.Active = true;
        else guide.Skip();
    }
}
