namespace Tessaroon.Client;

/// <summary>The line that runs through its parent with the names of top players who sign in, one after another.</summary>
public sealed class LoginBroadcast : Component
{
    /// <summary>Canvas units a second.</summary>
    public float speed = 50;

    [Child(".")] private readonly Text textInfo = null!;

    private readonly Queue<string> queue = [];
    private bool isUnderWay;

    private Transform Strip => Transform.Parent!;

    public void AddName(string name)
    {
        queue.Enqueue(GameText.Of("top_player_sign_in", CommonUtil.AsPlayerName(name)));
        if (!isUnderWay) StartNext();
    }

    /// <summary>Forgets the names and hides the strip.</summary>
    public void End()
    {
        queue.Clear();
        isUnderWay = false;
        Strip.SceneObject.Active = false;
    }

    protected override void OnFrame()
    {
        Transform.LocalPosition -= new Vector2(speed * Time.UnscaledDelta, 0);
        if (Transform.LocalPosition.X + Transform.Rect.Max.X >= Strip.Rect.Min.X) return;
        if (queue.Count == 0 || ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN) End();
        else StartNext();
    }

    private void StartNext()
    {
        isUnderWay = true;
        textInfo.Value = queue.Dequeue();
        Transform.Width = textInfo.PreferredWidth;
        Transform.LocalPosition = Transform.LocalPosition with { X = Strip.Rect.Max.X - Transform.Rect.Min.X };
    }
}
