namespace Quorin.Island;

public enum IslandLoadResultCode
{
    NoError, NetworkError, BundleUnavailable, InsufficientStorage, UnknowError, NotConnectionInternet, EnoughCountDownloading,
}
