namespace Quorin;

public enum AssetDownloadStatus { None, Downloading, Done }
