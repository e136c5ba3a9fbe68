namespace Quorin.Engine;

/// <summary>Web requests. They end within 15 seconds; one without an address is answered at once.</summary>
public interface IHttp
{
    void Send(HttpRequest request, Action<HttpAnswer> done);
}
