namespace Tessaroon.Client;

/// <summary>The server's clock, which everything that counts down reads, and the moment at which the game gets its player.</summary>
public sealed partial class PlayerInfoModel : Singleton<PlayerInfoModel>, ISessionState
{
    // The server's milliseconds at the start of this process, reckoned back from the time that it last told.
    private double? serverAtStart;

    public event Action? OnLogout;

    /// <summary>For a patch to listen on; the game itself raises none.</summary>
    public event Action? OnLogin { add { } remove { } }

    public PlayerModel Pd => PlayerModel.Instance;

    /// <summary>Unix milliseconds. Until the server has told the time, it counts from the start of the process.</summary>
    public long CurrentTimestampMiSecond => (long)Math.Round((serverAtStart ?? 0) + Time.ExactReal * 1000);

    /// <summary>Unix seconds.</summary>
    public int CurrentTimestamp => int.CreateSaturating(CurrentTimestampMiSecond / 1000);

    /// <summary>As a local date and time; the device's own until the server has told the time.</summary>
    public DateTime ServerTime => serverAtStart is null ? DateTime.Now : TimeHelper.JavaLongTimeToDateTime(CurrentTimestampMiSecond);

    public DateTime NewServerTime => ServerTime;

    /// <summary>When the session's first time arrived, in Unix seconds. Heartbeats leave it alone.</summary>
    public int LoginTimestamp { get; set; }

    public string? newTopics { get; private set; }
    public string? cancelTopic { get; private set; }

    /// <param name="milliseconds">Unix time. One that the clock cannot hold is logged and passed over.</param>
    public void LoadServerTime(long milliseconds)
    {
        if (milliseconds is < 0 or > int.MaxValue * 1000L)
        {
            Log.Error($"The server's time {milliseconds} is out of range");
            return;
        }

        serverAtStart = milliseconds - Time.ExactReal * 1000;
        if (LoginTimestamp == 0) LoginTimestamp = CurrentTimestamp;
    }

    public int GetOnLineTime() => CurrentTimestamp - LoginTimestamp;

    public void NewTopics(string? topics) => newTopics = topics;

    public void CancelTopics(string? topics) => cancelTopic = topics;

    /// <summary>The clock runs on: it is the server's, not the player's.</summary>
    public void OnSessionEnded()
    {
        LoginTimestamp = 0;
        newTopics = null;
        cancelTopic = null;
    }
}
