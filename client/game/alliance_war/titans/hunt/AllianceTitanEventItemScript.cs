namespace Tessaroon.Client;

/// <summary>A line of the titan's log: who attacked when, and with what damage.</summary>
public sealed class AllianceTitanEventItemScript : Component
{
    [Child("Text_Log")] private readonly Text Text_Log = null!;

    public void SetData(int index, AllianceTitanEvent attack)
    {
        Text_Log.Value = GameText.Of(
            "titan_hunt_panel_desc_003", TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(attack.LogTime)),
            ChatWords.Name(attack.MemberName), NumHelper.ToNumberString(attack.Damage));
    }
}
