namespace Quorin.Tests;

public sealed class SoundTableTests
{
    [Fact]
    public void EveryEventTheGameNamesHasASound()
    {
        var names = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "sound-events.txt")).Where(l => l != "");
        var weapons = WeaponTable.All.SelectMany(static weapon => weapon.Hits.SelectMany(static hit => (string?[])[hit.Sound, hit.Wound.Sound, hit.AnimalWound.Sound]).Append(weapon.Parry)).OfType<string>();
        Assert.Empty(names.Concat(weapons).Except(SoundTable.All.Select(s => s.Path)));
        Assert.Empty(SoundTable.All.GroupBy(s => s.Path).Where(g => g.Count() > 1).Select(g => g.Key));
    }

    [Fact]
    public void EverySoundIsAudibleAndNeverTooLoud()
    {
        var layers = SoundTable.All.SelectMany(sound => sound.Layers.Select(layer => (sound, layer)));
        Parallel.ForEach(layers, new() { MaxDegreeOfParallelism = 3 }, entry =>
        {
            var clip = Clip.Render(entry.layer with { Seconds = Math.Min(entry.layer.Seconds, 4) }, entry.sound.IsLoop, 1);
            var peak = clip.Samples.Max(s => Math.Abs((int)s)) / (float)short.MaxValue;
            Assert.True(peak is > 0.01f and <= 0.708f, $"{entry.sound.Path}: {peak}");
        });
    }
}
