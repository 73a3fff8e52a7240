using OggVorbisEncoder;

namespace Tessaroon.Art;

/// <summary>Writes samples, one array for each channel, as Ogg Vorbis.</summary>
public static class OggFile
{
    // The encoder swallows this many samples at the start of every file.
    private const int Swallowed = 1024;

    // It also writes unreadable mono files at qualities from 0.2 up to 0.5.
    private const float Mono = 0.5f, Stereo = 0.35f;

    public static byte[] Encode(float[][] tracks, bool isLoop)
    {
        // A loop starts with a copy of its own end, so the encoder already hears the seam as it will be played.
        tracks = Array.ConvertAll(tracks, track => (float[])[.. isLoop ? track[^Swallowed..] : new float[Swallowed], .. track]);

        var info = VorbisInfo.InitVariableBitRate(tracks.Length, Tape.Rate, tracks.Length == 1 ? Mono : Stereo);
        var pages = new OggStream(1);
        pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var file = new MemoryStream();
        Flush(force: true);

        var state = ProcessingState.Create(info);
        const int chunk = 1024;
        for (var start = 0; start < tracks[0].Length; start += chunk)
        {
            state.WriteData(tracks, Math.Min(chunk, tracks[0].Length - start), start);
            Drain();
        }
        state.WriteEndOfStream();
        Drain();
        Flush(force: true);
        return file.ToArray();

        void Drain()
        {
            while (!pages.Finished && state.PacketOut(out var packet))
            {
                pages.PacketIn(packet);
                Flush(force: false);
            }
        }

        void Flush(bool force)
        {
            while (pages.PageOut(out var page, force))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
