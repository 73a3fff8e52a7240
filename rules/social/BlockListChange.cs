namespace Tessaroon.Rules;

/// <summary>The <c>modifyType</c> of a <see cref="CSZChatModifyBlackList"/>.</summary>
public enum BlockListChange
{
    Block = 0,
    Unblock = 1,
}
