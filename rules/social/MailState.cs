namespace Tessaroon.Rules;

/// <summary>The <c>state</c> of a letter.</summary>
public enum MailState
{
    Unread = 0,
    Read = 1,
    Deleted = 2,
}
