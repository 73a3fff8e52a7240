using System.Runtime.InteropServices;
using NVorbis;

namespace Tessaroon.Engine;

/// <summary>A piece of music or a sound effect, kept as its ogg file. A broken one names itself in the log and is silent.</summary>
public sealed class SoundClip
{
    /// <summary>A header cannot make us reserve more than this.</summary>
    private const float LongestSeconds = 600;

    private readonly byte[] ogg;

    public SoundClip(string name, byte[] ogg, string? file = null)
    {
        Name = name;
        this.ogg = ogg;
        try
        {
            using var reader = Open();
            var seconds = (float)reader.TotalTime.TotalSeconds;
            if (reader.Channels is not (1 or 2) || reader.SampleRate is < 8000 or > 48000 || seconds is <= 0 or > LongestSeconds)
                throw new InvalidDataException($"{reader.Channels} channels at {reader.SampleRate} Hz for {seconds} s cannot be played");
            Channels = reader.Channels;
            SampleRate = reader.SampleRate;
            Length = seconds;
        }
        catch (Exception exception)
        {
            EngineLog.Error($"The sound {file ?? name} is broken: {exception.Message}");
        }
    }

    public string Name { get; }
    public int Channels { get; }
    public int SampleRate { get; }

    /// <summary>In seconds; 0 when broken.</summary>
    public float Length { get; }

    /// <summary>The whole clip as interleaved 16-bit samples. Slow for music, so call it off the main thread.</summary>
    public byte[] Decode()
    {
        if (Length == 0) return [];
        using var reader = Open();
        var bytes = new byte[reader.TotalSamples * Channels * sizeof(short)];
        var samples = MemoryMarshal.Cast<byte, short>(bytes.AsSpan());
        var block = new float[8192];
        while (!samples.IsEmpty && reader.ReadSamples(block, 0, Math.Min(block.Length, samples.Length)) is > 0 and var count)
        {
            for (var i = 0; i < count; i++) samples[i] = (short)(block[i] * short.MaxValue);
            samples = samples[count..];
        }
        return bytes;
    }

    public override string ToString() => Name;

    private VorbisReader Open() => new(new MemoryStream(ogg, writable: false));
}
