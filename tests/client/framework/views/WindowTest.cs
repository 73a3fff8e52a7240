namespace Tessaroon.Client.Tests;

/// <summary>A booted shell with windows that note each call of their hooks. The level of a window is its id divided by ten.</summary>
public abstract class WindowTest : ClientTest
{
    protected const int Low = 10, OtherLow = 11, Pinned = 12, Middle = 20, OtherMiddle = 21, High = 30, Missing = 13;

    protected WindowTest(LoadAssetMode mode = LoadAssetMode.LocalAssetBundle)
    {
        Shell.Boot(mode);
        foreach (var id in new[] { Low, OtherLow, Pinned, Middle, OtherMiddle, High, Missing })
        {
            var template = id == Missing ? "Nowhere/Nothing" : PlainWindow.Template;
            WindowManager.RegistWindow<Spy>(
                id, template, template,
                hasModal: id != High, modalAutoHide: id == Middle, manualCloseOnly: id == Pinned, windowLevel: id / 10);
        }
    }

    protected static WindowNavigator Navigator => WindowManager.Navigator;

    protected static List<string> Heard => Singleton<List<string>>.Instance;

    protected static Spy Window(int id) => (Spy)WindowManager.GetWindow(id)!;

    protected void Open(params int[] ids)
    {
        foreach (var id in ids)
        {
            WindowManager.ShowWindow(id);
            WaitForLoads();
        }
    }

    protected void WaitForLoads()
    {
        Host.StepFrames(3);
        Host.StepUntil(() => !MainThread.IsBusy && !Navigator.ActiveWindows.Exists(Navigator.IsLoading));
        Host.StepFrames(3);
    }

    protected sealed class Spy : UIWindow
    {
        [Child("Window/Close")] private readonly Button close = null!;

        public Action<string>? During { get; set; }
        public Action? Back { get; set; }
        public IOwner Opening => WhileOpen;

        public override void OnBack() => Back?.Invoke();

        protected override void OnInit()
        {
            close.Clicked += Close;
            Note("init");
        }

        protected override void OnData() => Note($"data={Data}");

        protected override void OnOpen() => Note("open");

        protected override void OnLaterOpen() => Note("later");

        protected override void OnClose() => Note("close");

        private void Note(string hook)
        {
            Heard.Add($"{Id}:{hook}{(WindowManager.IsOpen(Id) ? "*" : "")}");
            During?.Invoke(hook);
        }
    }
}
