namespace Tessaroon.Rows;

/// <summary>What the answers to a watched video say.</summary>
internal sealed class VideoTexts : RowSet
{
    protected override void Write()
    {
        Text("video_lose_notice_desc_001", "No film right now. Try again later.", "Gerade läuft kein Film. Versuch es später.");
        Text("ad_key3", "Fresh energy", "Frische Energie");
        Text("ad_key4", "Fresh strength", "Frische Kraft");
        Text("tower_add_number_txt_001", "+{0}", "+{0}");
    }
}
