namespace Tessaroon.Server;

/// <summary>The slice of a player's fights: the one that is open, and the answers to the latest that are settled.</summary>
internal sealed class FightBook
{
    private const int KeptAnswers = 20;

    public OpenFight? Open { get; set; }

    /// <summary>The day on which a false result last gave back what its fight had cost.</summary>
    public int ForgaveOn { get; set; }

    public List<Answered> Answers { get; set; } = [];

    public SCBattleResult? AnswerTo(string? token) =>
        Answers.Find(each => each.Token == token) is { } kept ? MessageCodec.Read<SCBattleResult>(kept.Answer) : null;

    public void Keep(string token, SCBattleResult answer)
    {
        Answers.Add(new(token, MessageCodec.Write(answer)));
        Answers.KeepLatest(KeptAnswers);
    }

    internal sealed record Answered(string Token, byte[] Answer);
}
