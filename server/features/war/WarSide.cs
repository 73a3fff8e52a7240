namespace Tessaroon.Server;

/// <summary>One alliance in a war. It keeps its name and banner even if the alliance ends meanwhile.</summary>
internal sealed class WarSide
{
    public long AllianceId { get; set; }

    public string Name { get; set; } = "";

    public int Cloth { get; set; }

    public int Sign { get; set; }

    public int Points { get; set; }

    /// <summary>Only those who take part. Their order never changes, so everybody keeps their seat on the map.</summary>
    public List<WarMember> Members { get; set; } = [];

    /// <summary>Takes name and banner as they are now.</summary>
    public void Show(AllianceSettings settings)
    {
        Name = settings.Name;
        Cloth = settings.Cloth;
        Sign = settings.Sign;
    }

    public WarMember? Member(long playerId) => Members.Find(member => member.PlayerId == playerId);
}
