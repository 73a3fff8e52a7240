using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>One container for each piece of music and each sound.</summary>
public sealed class SoundStep : IBuildStep
{
    public static string PathOf(Sound sound) => (sound.IsMusic ? AssetNames.Music : AssetNames.Sounds) + sound.Name;

    public IEnumerable<Job> Jobs(string sources) => Sounds.All.Select(sound => new Job($"sound {sound.Name}", output =>
    {
        var ogg = output.Cache.Get($"sound {sound.Name} {RenderCache.CodeOf(typeof(Sounds))}", sound.ToOgg);
        output.PackRendered(PathOf(sound), new AssetContainerWriter().Add(AssetNames.FileOf(PathOf(sound), AssetKind.Sound), ogg));
    }));
}
