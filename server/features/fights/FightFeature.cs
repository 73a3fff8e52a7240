namespace Tessaroon.Server;

/// <summary>Judges the results of all fights, and asks at login for the one that is still missing.</summary>
internal sealed class FightFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Request<CSBattleResult>(Judge, refused: _ => new SCBattleResult { result = false });
        on.Request<CSBattlePing>((_, _) => { });
        on.Timer<Fights.Lapse>((player, _, _) => player.LeaveFight(isOverdue: true));
        on.Login(LoginStage.Rest, AskForResult);
    }

    private static void Judge(Player player, CSBattleResult request)
    {
        var book = player.Get<FightBook>();
        var token = request.result?.token;
        player.Push(book.Open is { } open && open.Token == token
            ? Fights.End(player, open, start => FightReplay.Judge(start, request.result))
            : book.AnswerTo(token) ?? new() { result = false, errorCode = (int)FightRefusal.Unknown });
    }

    private static void AskForResult(Player player)
    {
        if (player.Get<FightBook>().Open is { } open) player.Push(new SCNeedPushBattleMsg { battleToken = open.Token });
    }
}
