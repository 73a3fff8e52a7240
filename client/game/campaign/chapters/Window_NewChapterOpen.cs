namespace Tessaroon.Client;

/// <summary>The banner of a new chapter of missions. The taps that claimed the last one's rewards do not close it.</summary>
[Window(WindowType.Window_NewChapterOpen, "Window_ChapterMission/Window_NewChapterOpen", Level = 3, Modal = true)]
public sealed class Window_NewChapterOpen : UIWindow
{
    private const float DeafSeconds = 1;

    [Child("GameButton_BlackBg")] private readonly GameButton _gameButtonClose = null!;
    [Child("AniObj/panelGroup/DescText")] private readonly Text _chapterTitle = null!;
    [Child("AniObj/iconGroup/TitleText")] private readonly Text _chapterNum = null!;

    private bool _canClose;

    public void CloseUI()
    {
        if (!_canClose) return;

        // A tip has already announced the player's new level.
        PlayerModel.Instance.IsLevelUp = false;
        Hide(dispose: true);
    }

    protected override void OnInit() => _gameButtonClose.Clicked += CloseUI;

    protected override void OnOpen()
    {
        base.OnOpen();
        var chapter = ChapterMissionModel.Instance.ChapterInfo?.chapterId;
        _canClose = chapter is null;
        if (chapter is not { } number)
        {
            CloseUI();
            return;
        }

        SetTimeout(() => _canClose = true, DeafSeconds);
        _chapterNum.Value = $"{number}";

        // The table has several scenes for each chapter, and only the first bears its name.
        var scene = ConfChapterInfo.array.Where(row => row.chapter == number).MinBy(row => row.taskFinshNum);
        _chapterTitle.Value = GameText.Of(scene?.chapterName ?? ConfChapterList.Get(number)?.chapterName);
    }
}
