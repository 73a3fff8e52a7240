namespace Tessaroon.Server.Tests;

public sealed class MailTests : ServerTest
{
    private const int Read = 1, Deleted = 2;

    private readonly string gift;

    public MailTests()
    {
        Server.Command("mail ada gift");
        gift = Ada.Expect<SCNewMailNotifyMessage>().mailMessage.Single().mailId!;
    }

    [Fact]
    public void Presents_are_paid_once_and_their_letter_cannot_be_deleted_before()
    {
        Assert.Equal(0, Modify(Deleted).resultCode);
        Assert.Equal(1, Claim(Ada));
        Assert.Equal(0, Claim(Ada));
        Assert.Equal(Deleted, Modify(Deleted).state);
        Assert.Equal(0, Claim(Ada));

        var again = Server.LogIn();
        Assert.Equal(Ada.Human.diamond + 50, again.Human.diamond);
        Assert.DoesNotContain(Letters(again), letter => letter.mailId == gift);
    }

    [Fact]
    public void Letters_and_the_chat_room_follow_a_change_of_language_at_once()
    {
        var chat = Server.JoinChat(Ada);
        chat.Drain();
        Ada.Send(new CSSetConfig { lang = "de" });
        Assert.Contains(Ada.Expect<SCGainOperatorMailMessage>().mailMessage, letter => letter.content!.title == "Frühstück gratis");
        Assert.Equal("102#1_1", chat.Expect<SCZChatGainMessage>().chatRoom!.roomId);
    }

    [Fact]
    public void Nobody_claims_the_letter_of_another() => Assert.Equal(0, Claim(Server.LogIn("bob")));

    [Fact]
    public void A_letter_is_gone_after_thirty_days()
    {
        Server.Wait(TimeSpan.FromDays(30));
        LogInAgain();

        Assert.Equal(0, Claim(Ada));
        Assert.Equal(Deleted, Modify(Read).state);
        Assert.DoesNotContain(Letters(Ada), letter => letter.mailId == gift);
    }

    [Fact]
    public void A_letter_that_expired_during_the_session_leaves_the_list_at_a_claim()
    {
        Server.Wait(TimeSpan.FromDays(30));
        Assert.Equal(Deleted, Ask<SCModifyMailStateMessage>(new CSReceivingAwardsMessage { mailId = gift }).state);
    }

    [Fact]
    public void A_large_mailbox_comes_whole_in_several_messages()
    {
        var before = Letters(Ada).Count + 1;
        for (var number = 0; number < 120; number++) Server.Command("mail ada note");

        Assert.Equal(before + 120, Letters(Server.LogIn()).DistinctBy(letter => letter.mailId).Count());
    }

    private static List<DMailMessageInfo> Letters(RawClient player) =>
    [
        .. player.InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage,
        .. player.InitialData.OfType<SCNewMailNotifyMessage>().SelectMany(more => more.mailMessage),
    ];

    private int Claim(RawClient player) =>
        player.Ask<SCReceivingAwardsMessage>(new CSReceivingAwardsMessage { mailId = gift }).resultCode;

    private SCModifyMailStateMessage Modify(int state) =>
        Ask<SCModifyMailStateMessage>(new CSModifyMailStateMessage { mailId = gift, state = state });
}
