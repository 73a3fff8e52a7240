namespace Tessaroon.Client;

/// <summary>The latest answer for each ranking.</summary>
public sealed class RankModel : Singleton<RankModel>, ISessionState
{
    /// <summary>The event that follows every answer.</summary>
    public const string Updated = "RankModel.Updated";

    private readonly Dictionary<RankType, SCGainRanking> answers = [];

    /// <summary>Null until the server has sent that ranking.</summary>
    public SCGainRanking? AnswerFor(RankType type) => answers.GetValueOrDefault(type);

    public void OnSCGainRanking(SCGainRanking message)
    {
        foreach (var type in Enum.GetValues<RankType>())
        {
            if (message.rankingType == (int)type || message.rankingType == RankRequest.AllTypes) answers[type] = message;
        }

        NotificationManager.Instance.Notify(Updated);
    }

    public void OnSessionEnded() => answers.Clear();
}
