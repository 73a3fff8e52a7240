namespace Tessaroon.Server;

/// <summary>The mailbox: letters are listed, read, claimed once and deleted, and go by themselves after 30 days.</summary>
internal sealed class MailFeature : IFeature
{
    /// <summary>A longer mailbox is sent in several messages, since a frame has a limit.</summary>
    private const int LettersPerMessage = 100;

    private static readonly Letter Breakfast = new("letter_breakfast_title", "letter_breakfast")
    {
        SenderKey = "letter_sender_nela",
        Presents = [Reward.Resource(ResourceIds.Bread, 200), Reward.Resource(ResourceIds.Gems, 50), Reward.Item(ItemIds.Coffee, 2)],
    };

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, PushMailbox);
        on.Deed<LanguageChosen>((player, _) => PushMailbox(player));
        on.Request<CSGainOperatorMailMessage>((player, _) => PushMailbox(player));
        on.Request<CSModifyMailStateMessage>(Modify, refused: request => new SCModifyMailStateMessage { mailId = request.mailId });
        on.Request<CSReceivingAwardsMessage>(Claim, refused: request => new SCReceivingAwardsMessage { mailId = request.mailId });
        on.Command("mail", "note|gift|popup", "sends a letter", (player, words) => player.SendLetter(Sample(words.Word())));
    }

    private static Letter Sample(string kind) => kind switch
    {
        "note" => new Letter("letter_slipper_title", "letter_slipper"),
        "gift" => Breakfast,
        "popup" => Breakfast with { PopsUp = true },
        _ => throw new FormatException("A letter is a note, a gift or a popup."),
    };

    private static List<StoredLetter> LettersOf(Player player)
    {
        var letters = player.Get<Mailbox>().Letters;
        letters.RemoveAll(letter => letter.Expires <= player.Now);
        return letters;
    }

    private static void PushMailbox(Player player)
    {
        var letters = LettersOf(player).ConvertAll(letter => letter.Describe(player.Get<Locale>()));
        player.Push(new SCGainOperatorMailMessage { mailMessage = [.. letters.Take(LettersPerMessage)] });

        foreach (var page in letters.Chunk(LettersPerMessage).Skip(1)) player.Push(new SCNewMailNotifyMessage { mailMessage = [.. page] });
    }

    private static void Modify(Player player, CSModifyMailStateMessage request)
    {
        var state = (MailState)request.state;
        Refusal.Unless(state is MailState.Read or MailState.Deleted);
        if (state == MailState.Deleted) player.RefuseWithout(PlayerAuthority.MAIL_DELETE);

        var letters = LettersOf(player);
        var letter = letters.Find(each => each.MailId == request.mailId);
        letter?.IsRead = true;
        if (letter is not null && state == MailState.Deleted)
        {
            Refusal.Unless(letter.IsClaimed || letter.Letter.Presents.Count == 0, "mail_claim_first");
            letters.Remove(letter);
        }

        // A letter that has expired meanwhile leaves the client's list too.
        player.Push(new SCModifyMailStateMessage
        {
            resultCode = (int)SocialResult.Done,
            mailType = request.mailType,
            mailId = request.mailId,
            state = (int)(letter is null ? MailState.Deleted : state),
            reward = letter?.IsClaimed ?? false,
        });
    }

    private static void Claim(Player player, CSReceivingAwardsMessage request)
    {
        if (LettersOf(player).Find(each => each.MailId == request.mailId) is not { } letter)
        {
            // Not a refusal, which would leave the expired letter in the client's list.
            player.Push(Refusal.Tip("mail_gone"));
            player.Push(new SCReceivingAwardsMessage { mailId = request.mailId });
            player.Push(new SCModifyMailStateMessage
            {
                resultCode = (int)SocialResult.Done, mailType = request.mailType, mailId = request.mailId, state = (int)MailState.Deleted,
            });
            return;
        }

        Refusal.Unless(!letter.IsClaimed && letter.Letter.Presents.Count > 0, "mail_claimed_before");

        letter.IsRead = true;
        letter.IsClaimed = true;
        player.Grant(letter.Letter.Presents, RewardSource.Letter);
        player.Push(new SCReceivingAwardsMessage
        {
            resultCode = (int)SocialResult.Done,
            mailType = request.mailType,
            mailId = request.mailId,
            state = (int)MailState.Read,
            reward = true,
        });
    }
}
