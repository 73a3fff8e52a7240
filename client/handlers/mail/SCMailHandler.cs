namespace Tessaroon.Client;

/// <summary>Handles the messages of the mailbox.</summary>
public sealed partial class SCMailHandler : MessageHandler
{
    private static EmailModel Mailbox => EmailModel.Instance;

    [Receives]
    public void OnSCGainMailMessage(SCGainMailMessage message) => Mailbox.LoadPage(message.page, message.mailMessage);

    [Receives]
    public void OnSCModifyMailStateMessage(SCModifyMailStateMessage message) => Mailbox.SCModifyMailStateMessage(message);

    [Receives]
    public void OnSCReceivingAwardsMessage(SCReceivingAwardsMessage message) => Mailbox.SCReceivingAwardsMessage(message);

    [Receives]
    public void OnSCNewMailNotifyMessage(SCNewMailNotifyMessage message) => Mailbox.AddMails(message.mailMessage);

    [Receives]
    public void OnSCGainOperatorMailMessage(SCGainOperatorMailMessage message)
    {
        Mailbox.LoadMails(message.mailMessage);
        Mailbox.IsGet = true;
    }
}
