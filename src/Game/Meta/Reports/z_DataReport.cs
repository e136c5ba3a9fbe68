using System.Text;

namespace Quorin;

public sealed class z_DataReport(string text, string filename) : z_BaseReport
{
    public override byte[] GetBytes(bool pretty) => Encoding.UTF8.GetBytes(text);
    public override string GetFileName() => filename;
}
