/*
 * Finds the first unread special mail in sorted order, or null, and requests operator mail from
 * the server.
 */
namespace Tessaroon.Client;

public sealed partial class EmailModel
{
    public EmailData? GetSpecialEmailEntrance() =>
        _allEmailDataBySort.Find(mail => mail is { State: (int)MailState.Unread, IsSpecialEmail: true });

    public void GetOperationMail() => Net.Send(new CSGainOperatorMailMessage(), true);

    /// <summary>
    /// Only sets the flag; unlike GetOperationMail, it sends nothing.
    /// </summary>
    public void GetEmail() => isGet = true;
}
