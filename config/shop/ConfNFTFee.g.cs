// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table NFTFee, and through its static members the table itself.</summary>
public sealed class ConfNFTFee : ConfTable<ConfNFTFee, int>, IKeyedRow<ConfNFTFee, int>
{
    public int sn;
    public int zombiePrice;
    public int nftPrice;
    public int nftHeroPrice;

    public ConfNFTFee()
    {
    }

    public ConfNFTFee(
        int sn, int zombiePrice, int nftPrice, int nftHeroPrice)
    {
        this.sn = sn;
        this.zombiePrice = zombiePrice;
        this.nftPrice = nftPrice;
        this.nftHeroPrice = nftHeroPrice;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfNFTFee row) => row.sn;

    public static ConfNFTFee Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
