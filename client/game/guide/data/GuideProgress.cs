using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>How far the player has come: the safe point of the first tutorial, and the later guides that are done.</summary>
/// <remarks>The server keeps it. The device keeps the safe point too, since the tutorial goes on while the line is down.</remarks>
internal sealed class GuideProgress
{
    private ClientSet set = new();

    /// <summary>A player who never saw the first tutorial is spared the later guides.</summary>
    public bool HasBegun => set.GuideId > 0;

    public int SafePoint => Math.Max(set.GuideId, Settings.GetInt(StepKey));

    private static string StepKey => $"GuideStep_{PlayerModel.Instance.ID}";

    public void Read(string? json)
    {
        set = new();
        if (string.IsNullOrEmpty(json)) return;
        try
        {
            set = JsonSerializer.Deserialize<ClientSet>(json) ?? new();
        }
        catch (JsonException exception)
        {
            Log.Warn($"The guides' progress cannot be read: {exception.Message}");
        }
    }

    public void Reach(int safePoint)
    {
        Settings.Set(StepKey, safePoint);
        Settings.Save();
        if (set.GuideId == safePoint) return;
        if (safePoint == GuideId.ForceGuideStartId) SDKManager.Instance.SendEvent(safePoint);
        set.GuideId = safePoint;
        Send();
    }

    public void EndTutorial()
    {
        Settings.Delete(StepKey);
        set.GuideId = GuideId.LastForceEndId;
        SDKManager.Instance.SendEvent(set.GuideId);
        Send();
    }

    public bool IsDone(int guide) => set.CompleteAccwizList.Contains(guide);

    public void Finish(int guide)
    {
        if (IsDone(guide)) return;
        set.CompleteAccwizList.Add(guide);
        Net.Send(new CSSetGuide { guideId = guide }, false);
        Send();
    }

    private void Send() => Net.Send(new CSSaveClientSet { settings = JsonSerializer.Serialize(set) }, false);
}
