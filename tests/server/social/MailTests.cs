namespace Tessaroon.Server.Tests;

public sealed class MailTests : IDisposable
{
    private const int Read = 1, Deleted = 2;

    private readonly TestServer server = new();
    private readonly RawClient ada;
    private readonly string gift;

    public MailTests()
    {
        ada = server.LogIn();
        server.Command("mail ada gift");
        gift = ada.Expect<SCNewMailNotifyMessage>().mailMessage.Single().mailId!;
    }

    [Fact]
    public void Presents_are_paid_once_and_their_letter_cannot_be_deleted_before()
    {
        Assert.Equal(0, Modify(Deleted).resultCode);
        Assert.Equal(1, Claim(ada));
        Assert.Equal(0, Claim(ada));
        Assert.Equal(Deleted, Modify(Deleted).state);
        Assert.Equal(0, Claim(ada));

        var again = server.LogIn();
        Assert.Equal(ada.Human.diamond + 50, again.Human.diamond);
        Assert.DoesNotContain(Letters(again), letter => letter.mailId == gift);
    }

    [Fact]
    public void Nobody_claims_the_letter_of_another() => Assert.Equal(0, Claim(server.LogIn("bob")));

    [Fact]
    public void A_letter_is_gone_after_thirty_days()
    {
        server.Wait(TimeSpan.FromDays(30));
        var later = server.LogIn();

        Assert.Equal(0, Claim(later));
        Assert.Equal(Deleted, Modify(Read, later).state);
        Assert.DoesNotContain(Letters(later), letter => letter.mailId == gift);
    }

    [Fact]
    public void A_large_mailbox_comes_whole_in_several_messages()
    {
        var before = Letters(ada).Count + 1;
        for (var number = 0; number < 120; number++) server.Command("mail ada note");

        Assert.Equal(before + 120, Letters(server.LogIn()).DistinctBy(letter => letter.mailId).Count());
    }

    public void Dispose() => server.Dispose();

    private static List<DMailMessageInfo> Letters(RawClient player) =>
    [
        .. player.InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage,
        .. player.InitialData.OfType<SCNewMailNotifyMessage>().SelectMany(more => more.mailMessage),
    ];

    private int Claim(RawClient player)
    {
        player.Send(new CSReceivingAwardsMessage { mailId = gift });
        return player.Drain().OfType<SCReceivingAwardsMessage>().Single().resultCode;
    }

    private SCModifyMailStateMessage Modify(int state, RawClient? player = null)
    {
        (player ??= ada).Send(new CSModifyMailStateMessage { mailId = gift, state = state });
        return player.Drain().OfType<SCModifyMailStateMessage>().Single();
    }
}
