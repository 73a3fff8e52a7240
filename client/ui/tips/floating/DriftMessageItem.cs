/*
 * Sets the text of one floating line and starts it through MoveToEnd, which destroys the object at
 * the end.
 */
namespace Tessaroon.Client;

/// <summary>A floating text.</summary>
public sealed class DriftMessageItem : DriftLine
{
    [Child("Text_MessageInfo")] private readonly Text Text_MessageInfo = null!;

    public void InitInfo(string info, Action? ac = null)
    {
        Text_MessageInfo.Value = info;
        MoveToEnd(BelowTheMiddle, ac);
    }
}
